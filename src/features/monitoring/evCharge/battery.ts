import { roundToDecimals } from '@/core/format/numbers';
import type { ChargingInfo, VehicleRecord } from '@/core/records/vehicle';
import type { ColorRole } from '@/ui/theme/appTheme';

/** Percent of charge at which a battery counts as empty unless the vehicle says otherwise. */
const USUAL_RESERVE = 20;

/** Kilometres. */
export function getDistanceToEmpty(level: number, basis: NonNullable<VehicleRecord['dte']>['val']): number {
  const { dte = 0, soc_amount, end_soc } = basis ?? {};
  if (!soc_amount) return 0;
  const kmPerPercent = roundToDecimals(dte, 2) / soc_amount;
  return Math.max(0, Math.floor((level - (end_soc || USUAL_RESERVE)) * kmPerPercent));
}

/** The colour of a charge between 0 and 1. Above 1 the reading is faulty, which is red too. */
export function getStatusColor(ratio: number): ColorRole {
  if (!(ratio > 0.3 && ratio <= 1)) return 'danger';
  return ratio > 0.5 ? 'lightGreen' : 'minor';
}

export const getNumberOfHoursAndMinutes = (minutes: number | undefined) =>
  minutes ? { totHours: Math.floor(minutes / 60), totMinutes: Math.floor(minutes % 60) } : {};

/** Minutes, and the percentage of fast sessions. What the record can't tell is absent. */
export function summariseCharging(info: ChargingInfo | null) {
  const {
    time_to_charge_fast: fast,
    time_to_charge_slow: slow,
    alert_count_fast,
    alert_count_slow,
  } = info?.val ?? {};
  const fastCount = alert_count_fast ?? 0;
  const sessions = fastCount + (alert_count_slow ?? 0);
  // If the vehicle was only ever charged fast, or only slowly, the average is the time of that kind.
  const average = fast && slow ? (fast + slow) / 2 : fast || slow;
  return {
    fast,
    slow,
    average,
    fastShare: sessions > 0 ? Math.round((fastCount * 100) / sessions) : undefined,
  };
}
