/*
 * Shapes truck records for the summary, usage and route sections of the comparison. The summary
 * also takes the parsed gear entry, so its torque and last-gear figures are copied from there and
 * not worked out twice. Percentages and sums are formed from the raw fields first and rounded
 * last.
 */
import type { ParsedRecord, PerformanceRecord, TripRecord, UsageRecord } from '../types';
import { fixDecimal, fixDecimalObject, getPercentage, getSum, isNonZero } from './figures';
import type { GearEntry } from './gears';

function getFuelWastage(wastage: PerformanceRecord['fuel_wastage']) {
  const { idling_fuel_consumed: fuelIdling = null, theft_fuel_consumed: fuelTheft = null } = wastage ?? {};
  // One nonzero part is enough to keep the group. An idling figure of 12.4 with no theft gives a
  // sum of 12.4 and leaves the theft null.
  return isNonZero(fuelIdling) || isNonZero(fuelTheft)
    ? { fuelIdling, fuelTheft, fuelWastage: getSum([fuelIdling, fuelTheft]) }
    : { fuelIdling: null, fuelTheft: null, fuelWastage: null };
}

function getSmartModes(modes: PerformanceRecord['drevant_modes']) {
  const { light_dur, heavy_dur, turbo_dur } = modes ?? {};
  const total = getSum([light_dur, heavy_dur, turbo_dur]);
  if (!total) return null;
  return {
    lightMode: getPercentage(light_dur, total),
    heavyMode: getPercentage(heavy_dur, total),
    turboMode: getPercentage(turbo_dur, total),
  };
}

export function parseSummaryData(performance: PerformanceRecord, gears?: GearEntry): ParsedRecord {
  const whole = {
    engineLoad: performance.engine_load,
    ...getFuelWastage(performance.fuel_wastage),
    smartModes: getSmartModes(performance.drevant_modes),
    // Unlike the gear section, the summary has no figure for a share of zero.
    abovePeakTorque: gears?.abovePeakTorque?.above || null,
    lastGearUtilisation: gears?.gearUtilization?.lastGearUtilisation || null,
    lastTwoGearUtilisation: gears?.gearUtilization?.lastTwoGearUtilisation || null,
  };
  // The efficiency is added after the rounding to whole numbers, which would otherwise cost it its
  // decimals.
  return { ...fixDecimalObject(whole, 0), fe: fixDecimal(performance.fe, 2) };
}

/**
 * The percentage uses the raw amounts: 1.4 of 35 is 4 percent, where the rounded 1 would give 2.9.
 */
export const parseVehicleUsageData = (usage: UsageRecord | null | undefined) => ({
  engineRunningHours: fixDecimal(usage?.engine_running_hrs, 0),
  totalDistance: fixDecimal(usage?.distance_covered, 0),
  fuelConsumed: fixDecimal(usage?.fuel_consumed, 0),
  adblueConsumed: fixDecimal(usage?.adblue_consumed, 0),
  averageSpeed: fixDecimal(usage?.avg_speed, 1),
  adblueConsumedPercentage: fixDecimal(getPercentage(usage?.adblue_consumed, usage?.fuel_consumed), 1),
});

export function parseRoutesData(trip: TripRecord | null | undefined): ParsedRecord {
  if (!trip) return {};
  const { uphill, downhill, flat, total_tracked_distance: total, slope, slope_count } = trip;
  const shares = {
    uphill: getPercentage(uphill, total),
    downhill: getPercentage(downhill, total),
    flat: getPercentage(flat, total),
  };
  // A single nonzero input is enough for the terrain, but the slope needs both of its fields,
  // which also keeps a zero count from being a divisor.
  return {
    terrain: [uphill, downhill, flat, total].some(isNonZero) ? fixDecimalObject(shares, 0) : null,
    uphillSlope: [slope, slope_count].every(isNonZero)
      ? fixDecimal(Number(slope) / Number(slope_count), 2)
      : null,
  };
}
