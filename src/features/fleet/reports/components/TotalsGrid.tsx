import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { useEVmileageModifyHook } from '../hooks/useEVmileageModifyHook';
import { getRunningTime, showAverageSpeed } from '../totals';
import type { Totals } from '../types';
import { CardPlaceholder } from './CardPlaceholder';
import { StatRow } from './StatRow';

interface TotalsGridProps {
  totals: Totals;
  /** Seconds. */
  movingTime?: number | null;
  /** No distance and no idling read "0", not "--". */
  showsZero?: boolean;
}

/** The six figures of a vehicle's period, or of one of its days. */
export function TotalsGrid({ totals, movingTime, showsZero }: TotalsGridProps) {
  const { modifiedData: row, MILEAGELABEL, FUELLABELFORIDLE, FUELLABEL } = useEVmileageModifyHook(totals);
  const { getMileage, getFuel } = useVehicleFuel({ vehicleId: totals.vehicle_id, specId: totals.spec_id });
  const { getDistance, getSpeed } = useUnitsWithDecimals();
  const amount = (value: unknown) => (showsZero ? Number(value) : value || undefined);
  return (
    <>
      <StatRow
        isTinted
        stats={[
          ['distance', getDistance(amount(row.distance), true)],
          [MILEAGELABEL, getMileage(showsZero ? Number(row.mileage) : row.mileage)],
          ['speed', showAverageSpeed(row.distance, movingTime, getSpeed)],
        ]}
      />
      <StatRow
        stats={[
          [FUELLABELFORIDLE, getFuel(amount(row.fuel_consumed_on_idle))],
          [FUELLABEL, getFuel(showsZero ? row.fuel_consumed : amount(row.fuel_consumed))],
          ['running time', getRunningTime(row.engine_hours, movingTime)],
        ]}
      />
    </>
  );
}

export const TotalsPlaceholder = () => (
  <CardPlaceholder
    outline={[
      [18, 30, 32],
      [50, 32, 32, 32],
      [34, 32, 32, 32],
    ]}
  />
);
