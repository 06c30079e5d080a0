import { dropNulls } from '@/core/http/dropNulls';
import type { DRVSummary } from './types/summaries';

/** The sums are named "light_dist", "light_fc" and so on; the torques come multiplied by the duration. */
export interface DRVAnswerEntry {
  vehicle_id?: string;
  values?: (Record<string, number | undefined> | null)[] | null;
}

const MODES = [
  ['MODE_LIGHT', 'light'],
  ['MODE_HEAVY', 'heavy'],
  ['MODE_TURBO', 'turbo'],
] as const;

/** 0 wherever a side is missing, zero or no number. */
function divide(part?: number, whole?: number): number {
  const quotient = Number(part) / Number(whole);
  return Number.isFinite(quotient) ? quotient : 0;
}

export function parseDRVSummary(
  entries: readonly (DRVAnswerEntry | null)[] | undefined,
  vehicleId: string,
): DRVSummary {
  const entry = Array.isArray(entries)
    ? dropNulls(entries)?.find(({ vehicle_id }) => vehicle_id === vehicleId)
    : undefined;
  if (!entry) return {};
  const sums: Record<string, number | undefined> = dropNulls(entry.values)?.[0] ?? {};
  // One missing duration makes the total no number, and with it every share 0.
  const total = MODES.reduce((sum, [, prefix]) => sum + Number(sums[`${prefix}_dur`]), 0);
  return {
    rdv_multi_mode: MODES.map(([mode, prefix]) => {
      const duration = sums[`${prefix}_dur`];
      return {
        mode,
        distance: sums[`${prefix}_dist`],
        fuel_consumed: sums[`${prefix}_fc`],
        duration,
        driver_demand_torque: Math.round(divide(sums[`${prefix}_ddt_dur`], duration)),
        actual_torque: Math.round(divide(sums[`${prefix}_at_dur`], duration)),
        percent: divide(duration, total) * 100,
      };
    }),
  };
}
