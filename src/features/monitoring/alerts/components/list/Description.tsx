/*
 * Writes an alert row's sentence in the user's language and passes it to UnitsText with the colour
 * of the alert's icon. Turkish has its own sentence builder, other languages go through
 * translations. An Ortex build puts a blinking mark before driving alerts that still go on.
 */
import { View } from 'react-native';
import { isOrtexBuild } from '@/core/env/variants';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { getTextWithTranslations } from '@/features/monitoring/alerts/list/rowSentences';
import type { AlertLogRow } from '@/features/monitoring/alerts/list/rowTexts';
import { FIXED_TURKISH, getTurkishText } from '@/features/monitoring/alerts/list/turkishSentences';
import { useTranslation } from '@/i18n';
import { getIconColor } from '@/ui/icons/alertIconRules';
import { UnitsText } from '@/ui/text/UnitsText';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { BlinkingDotText } from './BlinkingDotText';

/** What happened, with its figures in the colour of the alert's icon. */
export function Description({ data }: { data: AlertLogRow }) {
  const { t, language } = useTranslation();
  const theme = useAppTheme();
  const styles = useStyles();
  const { energy } = useVehicleFuel({ vehicleId: data.vehicle_id, specId: data.spec_id });
  // The Turkish builder takes the row alone. The other one also needs the translator and whether
  // the vehicle is electric, which is why the vehicle's energy is read above for each row.
  const sentence =
    language === FIXED_TURKISH
      ? getTurkishText(data)
      : getTextWithTranslations(data, t, energy === 'electricity');
  // Either flag is enough; Boolean turns an absent one into false.
  const isGoingOn = Boolean(data.unscheduled_driving_is_going_on || data.continuous_driving_is_going_on);
  return (
    <View style={styles.row}>
      {isOrtexBuild && isGoingOn && <BlinkingDotText text="Ongoing" dotColor="green" textColor="green" />}
      <UnitsText text={sentence} color={getIconColor(data, theme)} style={styles.sentence} />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  sentence: { flexShrink: 1, color: colors.text },
}));
