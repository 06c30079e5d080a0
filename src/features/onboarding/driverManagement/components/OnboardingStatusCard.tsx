/*
 * Shows a card for one list of drivers, with its texts, icon, coloured strip and count, and opens
 * that list when pressed. What is fixed for a type comes from STATUSES, while the number comes
 * from useDriverCount, which can also hand over a function to try again. The chosen type reaches
 * the next screen through the store.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, View } from 'react-native';
import { IconButton, TouchableRipple } from 'react-native-paper';
import { useDispatch } from 'react-redux';
import type { RouteIcon } from '@/core/navigation/routeRows';
import { setSelectedListType } from '@/features/data/drivers/state/visionDriver';
import type { DriverListType } from '@/features/data/drivers/types';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import type { ColorRole } from '@/ui/theme/appTheme';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useDriverCount } from '../hooks/useDriverCount';

interface Status {
  /** These two are translation keys. */
  title: string;
  description: string;
  /**
   * The card calls it with size and colour, so an entry settles just the icon family and the name.
   */
  Icon: RouteIcon;
  /**
   * A role and not a colour: the card looks it up in the theme's colors when it renders, so the
   * strip follows the theme.
   */
  indicator: ColorRole;
}

/**
 * Being a Record, it must have an entry for each DriverListType, or it doesn't compile.
 */
const STATUSES: Record<DriverListType, Status> = {
  pending: {
    title: 'Onboarding Pending',
    description: 'Drivers without facial recognition',
    Icon: (props) => <MaterialIcons name="pending-actions" {...props} />,
    indicator: 'minor',
  },
  unverified: {
    title: 'Unverified Drivers',
    description: 'Drivers not recognized',
    Icon: (props) => <MaterialCommunityIcons name="account-cancel-outline" {...props} />,
    indicator: 'critical',
  },
  onboarded: {
    title: 'Onboarded Drivers',
    description: 'Drivers with facial recognition completed',
    Icon: (props) => <MaterialIcons name="verified" {...props} />,
    indicator: 'primary',
  },
};

export function OnboardingStatusCard({ type }: { type: DriverListType }) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const { t } = useTranslation();
  // tryAgain is looked at before count, so the refresh button wins even if a count is there. An
  // undefined count shows the spinner, while 0 is shown as "0".
  const { count, tryAgain } = useDriverCount({ type });
  const { title, description, Icon, indicator } = STATUSES[type];

  const openList = () => {
    // The navigation carries no params, so the type is stored first and is there when the screen
    // opens.
    dispatch(setSelectedListType(type));
    navigation.navigate('DriverSelectionScreen');
  };

  // The refresh button lies inside the card's own touchable. React Native gives a touch to the
  // innermost one, so trying again doesn't open the list too.
  return (
    <TouchableRipple role="button" borderless onPress={openList} style={styles.card}>
      <View style={styles.row}>
        <Icon size={30} color={colors.text} />
        <View style={styles.texts}>
          <Typography size={18}>{t(title)}</Typography>
          <Typography size={12} color="muted_text">
            {t(description)}
          </Typography>
        </View>
        <View style={[styles.indicator, { backgroundColor: colors[indicator] }]} />
        <View testID={`driver-count-${type}`} style={styles.count}>
          {tryAgain ? (
            <IconButton
              icon="refresh"
              iconColor={colors.primary}
              accessibilityLabel={t('try again')}
              onPress={tryAgain}
            />
          ) : count === undefined ? (
            <ActivityIndicator size="small" color={colors.primary} />
          ) : (
            <Typography semiBold size={20}>
              {String(count)}
            </Typography>
          )}
        </View>
      </View>
    </TouchableRipple>
  );
}

/**
 * The texts take the width that is left over, and the minimum width of count keeps the strip from
 * shifting much as spinner and number take turns.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: { borderRadius: 10, backgroundColor: colors.lightBackground },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 14 },
  texts: { flex: 1, gap: 2, paddingVertical: 20, paddingHorizontal: 14 },
  indicator: { width: 4, alignSelf: 'stretch' },
  count: { minWidth: '18%', alignItems: 'center', paddingHorizontal: 6 },
}));
