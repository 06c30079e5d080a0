import type { VehicleFuel } from '@/core/units/vehicleFuel';
import type { TankEvent } from '@/features/monitoring/fuel/types';
import { StatItem } from './StatItem';

/** What somebody says was really filled in, in the unit that it was typed in. */
export function FillingLogStat({ data, fuel }: { data: TankEvent; fuel: VehicleFuel }) {
  const value = data.actual_filling?.value;
  return value === null || value === undefined ? null : (
    <StatItem title="Filling Log" value={fuel.getFuel(value)} />
  );
}
