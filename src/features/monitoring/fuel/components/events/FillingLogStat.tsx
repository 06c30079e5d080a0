import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import type { TankEvent } from '@/features/monitoring/fuel/types';
import { StatItem } from './StatItem';

/** What somebody says was really filled in, in the unit that it was typed in. */
export function FillingLogStat({ data, isInKgs }: { data: TankEvent; isInKgs?: boolean }) {
  const { getFuel } = useUnitsWithDecimals();
  const value = data.actual_filling?.value;
  return value === null || value === undefined ? null : (
    <StatItem title="Filling Log" value={getFuel(value, false, isInKgs)} />
  );
}
