import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import type { TankEvent } from '@/features/monitoring/fuel/types';
import { StatItem } from './StatItem';

/** What somebody says was really filled in. */
export function FillingLogStat({ data }: { data: TankEvent }) {
  const { getFuel } = useUnitsWithDecimals();
  const value = data.actual_filling?.value;
  return value === null || value === undefined ? null : (
    <StatItem title="Filling Log" value={getFuel(value)} />
  );
}
