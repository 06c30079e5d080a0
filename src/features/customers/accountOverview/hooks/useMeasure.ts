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
    const capacity = specs?.[row.spec_id ?? '']?.battery_capacity;
    return {
      ...row,
      mileage: getCalculatedEvEfficiency(row.distance, row.fuel_used, capacity, row.charge_used),
    };
  };
  if (isElectric) return { measure: 'energy', complete: withEfficiency } as const;
  const measure: Measure = isMachines ? 'fuelRate' : 'mileage';
  return { measure, complete: (row: VehicleMileage) => row };
}
