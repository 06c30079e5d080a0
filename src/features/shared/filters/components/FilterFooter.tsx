/*
 * Ends the editing of the tentative filters with two buttons. One clears the tentative copy and
 * leaves the screen open; the other reports to analytics, applies the copy and goes back. Both act
 * on the store through dispatch, so the footer needs no props.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { applyTentativeFilters, clearTentativeFilters } from '../state/tentativeFilters';

export function FilterFooter() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const analytics = useMixpanel();
  const user = useUserInConfig();
  const { t } = useTranslation();
  const styles = useStyles();

  const apply = () => {
    // Applying empties the copy: a second tap while the screen slides away would clear all filters.
    if (!navigation.isFocused()) return;
    // The event has this name whichever screen the filters are for.
    analytics?.track('AppV2: Notification Screen - Apply button is selected in filter.', {
      user: user?.email,
    });
    // Going back comes after the dispatch, so the screen underneath regains the focus with the new
    // filters in the store. Once it has, the focus check above turns further taps away.
    dispatch(applyTentativeFilters());
    navigation.goBack();
  };

  // Both buttons take flex 1 from here, which splits the width of the footer evenly between them.
  const look = { style: styles.button, contentStyle: styles.content };
  return (
    <View style={styles.footer}>
      <Button {...look} icon="close" mode="outlined" onPress={() => dispatch(clearTentativeFilters())}>
        {t('clear all')}
      </Button>
      <Button {...look} icon="check" mode="contained" onPress={apply}>
        {t('apply')}
      </Button>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  footer: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.border,
  },
  button: { flex: 1, borderRadius: 10, elevation: 0, boxShadow: 'none' },
  content: { height: 46 },
}));
