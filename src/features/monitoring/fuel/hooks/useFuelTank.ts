import { useSpecValue, useVehicleValue } from '@/core/store/selectors';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';

/** The latest reading of a vehicle's fuel tank. Without a level or a capacity the ratio is NaN. */
export function useFuelTank(vehicleId: string | undefined) {
  const { getTank } = useVehicleFuel({ vehicleId });
  const { amount, last_update: time } = useVehicleValue('fuel_info', vehicleId) || {};
  const ownCapacity = useVehicleValue('fuel_config.capacity', vehicleId);
  const spec = useSpecValue({ vehicleId });
  // "config.capacity" is one name, dot included.
  const capacity = ownCapacity || spec?.['config.capacity'] || spec?.tank_capacity || spec?.fuel_capacity;
  return {
    ratio: (amount ?? Number.NaN) / Number(capacity),
    amountText: getTank(amount),
    capacityText: getTank(capacity),
    time,
  };
}
