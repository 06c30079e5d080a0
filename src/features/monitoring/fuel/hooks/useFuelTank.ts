import { useSpecValue, useVehicleValue } from '@/core/store/selectors';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';

/** The latest reading of a vehicle's fuel tank. The ratio is no number without a level or a capacity. */
export function useFuelTank(vehicleId: string | undefined) {
  const { getFuel } = useUnitsWithDecimals();
  const { amount, last_update: time } = useVehicleValue('fuel_info', vehicleId) || {};
  const ownCapacity = useVehicleValue('fuel_config.capacity', vehicleId);
  const spec = useSpecValue({ vehicleId });
  // "config.capacity" is one name, dot included.
  const capacity = ownCapacity || spec?.['config.capacity'] || spec?.tank_capacity || spec?.fuel_capacity;
  const inWholeUnits = (litres: unknown) => getFuel(litres, false, false, true, true);
  return {
    ratio: (amount ?? Number.NaN) / Number(capacity),
    amountText: inWholeUnits(amount),
    capacityText: inWholeUnits(capacity),
    time,
  };
}
