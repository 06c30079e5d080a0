import { StyleSheet, View } from 'react-native';
import { useCurrentVehicleId, useSpecValue } from '@/core/store/selectors';
import { useCurrentVehicleField } from '@/features/data/vehicle/hooks/useCurrentVehicleField';
import { getMinMaxFromTags } from '@/features/fleet/reports/peakTorqueRange';
import type { PerformanceFilters } from '@/features/fleet/reports/types';
import { useTranslation } from '@/i18n';
import { Title } from '@/ui/controls/Title';
import { Typography } from '@/ui/text/Typography';
import { PieSwiper } from './PieSwiper';
import { GEAR_STANDSTILL, GEAR_UTILIZATION, getPeakTorqueConfig } from './widgets';

/** Whatever is not known to be manual counts as automatic. */
export function useIsAutomaticTransmissionVehicle(vehicleId?: string) {
  const inFocus = useCurrentVehicleId();
  const transmission = useSpecValue({ vehicleId: vehicleId ?? inFocus, key: 'transmission' });
  return { isAutomaticTransmissionVehicle: String(transmission).toLowerCase() !== 'manual' };
}

const AUTO_TRANSMISSION_TITLE = 'selected vehicle has automatic transmission';
const AUTO_TRANSMISSION_MESSAGE = 'gear Utilization data is not processed for automatic vehicles';

const AutomaticTransmissonMessage = () => (
  <View style={styles.page}>
    <Title translate>gear utilization</Title>
    <View style={styles.message}>
      <Typography translate semiBold size={15} style={styles.text}>
        {AUTO_TRANSMISSION_TITLE}
      </Typography>
      <Typography translate color="muted_text" style={styles.text}>
        {AUTO_TRANSMISSION_MESSAGE}
      </Typography>
    </View>
  </View>
);

/** How the vehicle in focus was driven: its engine's speeds and, unless it shifts by itself, its gears. */
export function DrivingPies({ filters }: { filters: PerformanceFilters }) {
  const { t } = useTranslation();
  const { isAutomaticTransmissionVehicle } = useIsAutomaticTransmissionVehicle();
  const ofVehicle = getMinMaxFromTags(useCurrentVehicleField('tags') || []);
  const ofModel = useSpecValue({ vehicleId: filters.currentVehicleId })?.peak_torque_rpm_array;
  const peakTorque = getPeakTorqueConfig(ofVehicle ?? ofModel, t);

  return (
    <PieSwiper
      filters={filters}
      pies={isAutomaticTransmissionVehicle ? [peakTorque] : [peakTorque, GEAR_UTILIZATION, GEAR_STANDSTILL]}
    >
      {isAutomaticTransmissionVehicle && <AutomaticTransmissonMessage />}
    </PieSwiper>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 10 },
  // Clear of the swiper's buttons.
  message: { flex: 1, justifyContent: 'center', gap: 6, paddingHorizontal: 36 },
  text: { textAlign: 'center' },
});
