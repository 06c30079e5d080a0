/*
 * Lines up a title with the time of the last update, the information popover and a share button.
 * The time comes from useBatteryTemperature, while the picture is left to the parent, whose
 * callback runs when the button is pressed.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { useBatteryTemperature } from '@/features/monitoring/health/hooks/useBatteryTemperature';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { withOneCapital } from '@/ui/text/textCase';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { Information } from './Information';

/** The row above the chart. */
export function ShareView({ functionTOTakeShreenShot }: { functionTOTakeShreenShot: () => void }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { lastUpdate } = useBatteryTemperature();
  // The texts take the width that the two icons leave, which pushes those to the right edge. The
  // two spaces after the label part it from the nested, bolder time.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Typography translatable startCase semiBold size={16} color="lightBlack">
          BCT.battery_temparature_forecasting
        </Typography>
        <Typography size={12} color="fault_icon">
          {`${withOneCapital(t('BCT.last_updated'))}  `}
          <Typography semiBold color="lightBlack">
            {lastUpdate}
          </Typography>
        </Typography>
      </View>
      <Information />
      <IconButton
        icon="share-variant"
        size={25}
        iconColor={colors.primary}
        accessibilityLabel={t('share')}
        onPress={functionTOTakeShreenShot}
        style={styles.share}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1 },
  share: { margin: 0 },
});
