import { useSpecValue, useVehicleValue } from '@/core/store/selectors';
import { getDistanceToEmpty } from '../battery';

export function useSocData({ vehicleId }: { vehicleId: string | undefined }) {
  const { val, t } = useVehicleValue('soc', vehicleId) || {};
  const basis = useVehicleValue('dte.val', vehicleId) || undefined;
  const chargingInfo = useVehicleValue('bsa', vehicleId) || null;
  const capacity = useSpecValue({ vehicleId })?.battery_capacity;
  const socLevel = val || 0;
  return {
    socLevel,
    socLevelTimestamp: t,
    dteValue: getDistanceToEmpty(socLevel, basis),
    /** kWh; unknown without the battery's capacity. */
    capacityLeft: capacity ? Math.round((capacity * socLevel) / 100) : undefined,
    lastChargedTimeStamp: chargingInfo?.val?.last_charged_time ?? null,
    chargingInfo,
  };
}
