import { StyleSheet, View } from 'react-native';
import { useCurrentVehicleId, useOwnAccountValue } from '@/core/store/selectors';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { useTranslation } from '@/i18n';
import { FuelTextWithBullet } from '@/ui/controls/FuelTextWithBullet';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { FuelAlertsList } from './FuelAlertsList';
import { Section } from './Section';
import { SummaryChart } from './SummaryChart';

/** Explains the colours of the cards' probable variations. */
function VariationLegend() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  if (!useOwnAccountValue('config.ui.probableVariation.isEnabled')) return null;
  return (
    <View style={styles.legend}>
      <FuelTextWithBullet color={colors.primary} text={t('fuel_refill')} />
      <FuelTextWithBullet color={colors.danger} text={t('fuel_theft')} />
    </View>
  );
}

/** The period's chart, and its events by kind. */
export function FuelStatusTabs() {
  const isFuelInKgs = useVehicleFuel({ vehicleId: useCurrentVehicleId() }).energy === 'gas';
  return (
    <>
      <Section title="summary">
        <SummaryChart />
      </Section>
      <Section title="fillings" beside={<VariationLegend />} testID="fillings">
        <FuelAlertsList type="fuel_bhara" />
      </Section>
      <Section title={isFuelInKgs ? 'venting' : 'thefts'} testID="losses">
        <FuelAlertsList type={isFuelInKgs ? 'venting' : 'fuel_chori'} />
      </Section>
      <Section title="level sensor malfunction">
        <FuelAlertsList type="fuel_sensor_open" />
      </Section>
    </>
  );
}

const styles = StyleSheet.create({ legend: { flexDirection: 'row', gap: 12, marginTop: -5 } });
