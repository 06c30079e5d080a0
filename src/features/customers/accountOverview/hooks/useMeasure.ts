import { roundToDecimals } from '@/core/format/numbers';
import { useIsCeAccount, useIsEvAccount } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useGetCalculatedEvEfficiency } from '@/core/units/useGetCalculatedEvEfficiency';
import type { Measure, VehicleMileage } from '../queries/performance';

/** What the current account compares its vehicles by, and how to complete a vehicle's row with that figure. */
export function useMeasure() {
  const isElectric = useIsEvAccount();
  const isMachines = useIsCeAccount();
  const specs = useStateAtPath('specs.hashedSpecs');
  const { getCalculatedEvEfficiency } = useGetCalculatedEvEfficiency();

  const withEfficiency = (row: VehicleMileage): VehicleMileage => {
    const { distance, fuel_used: energy, charge_used: charge } = row;
    const capacity = specs?.[row.spec_id ?? '']?.battery_capacity;
    const efficiency = getCalculatedEvEfficiency(distance, energy, capacity, charge);
    return {
      ...row,
      // One that only stood would have used its energy for no distance.
      mileage: Number.isFinite(efficiency) ? efficiency : null,
      // Litres come rounded like this.
      fuel_used: roundToDecimals(Number(energy), 1),
    };
  };
  if (isElectric) return { measure: 'energy', complete: withEfficiency } as const;
  const measure: Measure = isMachines ? 'fuelRate' : 'mileage';
  return { measure, complete: (row: VehicleMileage) => row };
}
