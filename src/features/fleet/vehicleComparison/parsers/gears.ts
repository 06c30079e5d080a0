/*
 * Turns the time spent in each gear, and above, inside and below peak torque, into percentages of
 * their own totals. A breakdown is null when its total is missing or zero. Rounding to whole
 * numbers comes last, in the exported parser, so sums of shares are made from unrounded figures.
 */
import { GEAR_NAME_LIST } from '../sections';
import type { Breakdown, PerformanceRecord } from '../types';
import { fixDecimalObject, getPercentage, getSum, getTotal, isNumber } from './figures';

type GearDurations = PerformanceRecord['gear_utilisation'];
type TorqueDurations = PerformanceRecord['above_peak_torque'];

/** Shares of the time in all gears, also in those that the vehicle should not have. */
function getGearUtilization(durations: GearDurations, gearCount: unknown): Breakdown | null {
  const total = getTotal(GEAR_NAME_LIST.map((gear) => durations?.[gear]));
  if (!total) return null;
  // Without a numeric count no gear is cut off, and infinity fails the upper bound in `hasGears`,
  // so no last-gear figure appears.
  const count = isNumber(gearCount) ? Number(gearCount) : Number.POSITIVE_INFINITY;
  const shares = GEAR_NAME_LIST.map((gear, index) =>
    index < count ? getPercentage(durations?.[gear], total) : null,
  );
  // The pair needs two gears: with a count of 1, `slice(-1, 1)` would be empty.
  const hasGears = (least: number) => count >= least && count <= shares.length;
  return {
    ...Object.fromEntries(GEAR_NAME_LIST.map((gear, index) => [gear, shares[index]])),
    ...(hasGears(1) && { lastGearUtilisation: shares[count - 1] }),
    ...(hasGears(2) && { lastTwoGearUtilisation: getSum(shares.slice(count - 2, count)) }),
  };
}

function getTorqueCalculation(durations: TorqueDurations) {
  const total = getTotal(Object.values(durations ?? {}));
  if (!durations || !total) return null;
  return {
    above: getPercentage(durations.abv_dur_time, total),
    inside: getPercentage(durations.btw_dur_time, total),
    below: getPercentage(durations.below_dur_time, total),
  };
}

export const parseGearUtilizationData = (gears: GearDurations, torque: TorqueDurations, gearCount: unknown) =>
  fixDecimalObject(
    { gearUtilization: getGearUtilization(gears, gearCount), abovePeakTorque: getTorqueCalculation(torque) },
    0,
  );

export type GearEntry = ReturnType<typeof parseGearUtilizationData>;
