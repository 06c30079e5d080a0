/*
 * Compares vehicles over one period in three ways: performance, driving behaviour and trip data.
 * Each route hands a function that builds one vehicle's record to byVehicle, which settles the
 * period, keeps the named vehicles that are open to the caller and keys the records by vehicle id.
 * The records are sums over the vehicle's stretches or over its alerts in that period. Performance
 * calls byVehicle twice, once for the summary and once for the usage.
 */
import { z } from 'zod';
import { periodOf } from '../requests/periodOf';
import { yes } from '../requests/vehicleScope';
import { idList } from '../requests/vehiclesAsked';
import { get, type SignedInCall, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { vehiclesOpenTo } from '../world/access';
import { type Alert, alertsBetween } from '../world/fleet/alerts';
import { HOUR } from '../world/fleet/calendar';
import { hasWorkModes } from '../world/fleet/circumstances';
import { DRIVING_MODES, hasDrivingModes, modeSpansIn } from '../world/fleet/drivingModes';
import { engineLoadOf, hoursByHealthIn } from '../world/fleet/engineWork';
import {
  GEAR_ORDINALS,
  hasTorqueBand,
  secondsInBand,
  secondsInGear,
  shiftsByHand,
} from '../world/fleet/gears';
import { type Period, type Stretch, stretchesIn } from '../world/fleet/stretches';
import { terrainOf } from '../world/fleet/terrain';
import { ratioOf, sumOf, totalsIn, totalsOf } from '../world/fleet/totals';
import type { Vehicle } from '../world/fleet/vehicles';
import { WORK_MODES } from '../world/fleet/workModes';

const comparisonQuery = z.strictObject({ start_time: z.string(), end_time: z.string(), vehicle_ids: idList });

/** A record for each vehicle that is named and open to the caller; none when none is named. */
function byVehicle(
  { person, region, query }: SignedInCall<z.output<typeof comparisonQuery>, unknown>,
  recordOf: (vehicle: Vehicle, period: Period, now: number) => object,
) {
  // The clock is read once for all the vehicles, so their records are measured against the same
  // moment. Functions that don't need it simply take two parameters.
  const now = region.clock.now();
  const period = periodOf({ from: query.start_time, to: query.end_time }, now);
  const vehicles = vehiclesOpenTo(person, region.vehicles).filter(({ id }) => query.vehicle_ids.includes(id));
  return Object.fromEntries(vehicles.map((vehicle) => [vehicle.id, recordOf(vehicle, period, now)]));
}

const ofType = (alerts: readonly Alert[], wanted: string) => alerts.filter(({ type }) => type === wanted);

/**
 * A mode may come up in several spans, so their stretches are gathered before they are totalled.
 * Only moving seconds count, and each mode gets a key even if the vehicle was never in it.
 */
function drivingModesIn(vehicle: Vehicle, period: Period) {
  const spans = modeSpansIn(vehicle, period);
  return Object.fromEntries(
    DRIVING_MODES.map(({ mode, name }) => {
      const stretches = spans.flatMap((span) => (span.mode === mode ? span.stretches : []));
      return [`${name}_dur`, totalsOf(vehicle, stretches).movingSeconds];
    }),
  );
}

/**
 * The order of GEAR_ORDINALS carries meaning: its first entry is gear 1, hence index + 1.
 * Stretches that shiftsByHand turns down add nothing to any gear.
 */
function gearSecondsOf(vehicle: Vehicle, stretches: readonly Stretch[]) {
  const shifted = stretches.filter((stretch) => shiftsByHand(stretch, vehicle));
  return Object.fromEntries(
    GEAR_ORDINALS.map((ordinal, index) => [
      `${ordinal}_gear_duration`,
      sumOf(shifted, (stretch) => secondsInGear(stretch, vehicle, index + 1)),
    ]),
  );
}

function truckPerformanceIn(vehicle: Vehicle, period: Period, now: number) {
  // Efficiency, load, gears and torque all use these same stretches, so the figures describe the
  // same driving. Only the wastage comes from alerts.
  const stretches = stretchesIn(vehicle, period);
  const { km, fuel } = totalsOf(vehicle, stretches);
  // Facts may lack a figure. Theft uses the kilograms when the alert has them and otherwise its
  // plain amount; idling without a fuel figure counts as zero.
  const alerts = alertsBetween(vehicle, period.from, period.to, now);
  return {
    fe: ratioOf(km, fuel),
    engine_load: engineLoadOf(vehicle, stretches),
    fuel_wastage: {
      // Gas is weighed here, as in the idling beside it.
      theft_fuel_consumed: sumOf(ofType(alerts, 'fuel_chori'), ({ facts }) =>
        Number(facts.amount_in_kgs ?? facts.amount),
      ),
      idling_fuel_consumed: sumOf(ofType(alerts, 'idling'), ({ facts }) => Number(facts.fuel_consumed ?? 0)),
    },
    drevant_modes: hasDrivingModes(vehicle) ? drivingModesIn(vehicle, period) : undefined,
    gear_utilisation: gearSecondsOf(vehicle, stretches),
    above_peak_torque: hasTorqueBand(vehicle)
      ? {
          abv_dur_time: sumOf(stretches, secondsInBand('above')),
          btw_dur_time: sumOf(stretches, secondsInBand('between')),
          below_dur_time: sumOf(stretches, secondsInBand('below')),
        }
      : undefined,
  };
}

/** A machine's efficiency is litres an hour, and its modes are told in hours. */
function machinePerformanceIn(vehicle: Vehicle, period: Period) {
  const stretches = stretchesIn(vehicle, period);
  const { engineHours, fuel } = totalsOf(vehicle, stretches);
  // Gives three pairs for each mode, which Object.fromEntries joins into one flat object. A mode
  // with 7,200,000 milliseconds and 12 litres comes to 2 hours and 6 litres an hour.
  const modes = WORK_MODES.flatMap(({ name, millisecondsIn, fuelIn }) => {
    const hours = sumOf(stretches, millisecondsIn) / HOUR;
    const litres = sumOf(stretches, fuelIn);
    return [
      [`${name}_lph`, ratioOf(litres, hours)],
      [`mode_${name}_fc`, litres],
      [`mode_${name}_dur`, hours],
    ];
  });
  return {
    fe: ratioOf(fuel, engineHours),
    fuel_consumed: fuel,
    mode_wise_data: hasWorkModes(vehicle) ? Object.fromEntries(modes) : undefined,
  };
}

function usageIn(vehicle: Vehicle, period: Period) {
  // AdBlue is estimated as a share of the fuel. Without a tank for it, or without a fuel figure,
  // the && chain yields undefined and the key drops out of the JSON. Speed needs hours, so the
  // seconds are divided by 3600: 180 km in 10,800 seconds is 60 km/h.
  const { km, engineHours, movingSeconds, fuel } = totalsIn(vehicle, period);
  return {
    engine_running_hrs: engineHours,
    distance_covered: km,
    fuel_consumed: fuel,
    adblue_consumed: vehicle.adblueTank && fuel && fuel * vehicle.adblueTank.share,
    avg_speed: ratioOf(km, movingSeconds / 3600),
  };
}

/** The comparison's names for the kinds of alert, and ours. Its "over_acc" is harsh acceleration, not "overacc". */
const BEHAVIOR_KINDS = Object.entries({
  stoppage: 'stoppage',
  idling: 'idling',
  freerun: 'freerun',
  over_speed: 'over_speed',
  hard_brake: 'hard_brake',
  over_acc: 'harsh_acceleration',
});

function behaviorIn(vehicle: Vehicle, period: Period, now: number) {
  // Fetched once and then split by kind. A kind without alerts still gets a record, with zeros.
  const all = alertsBetween(vehicle, period.from, period.to, now);
  const kinds = BEHAVIOR_KINDS.map(([kind, type]) => {
    const alerts = ofType(all, type);
    // The units differ on purpose of the shape: duration is in whole seconds, but the sum for
    // over_speed stays in milliseconds. Alerts of 90,500 and 30,000 milliseconds give a duration
    // of 121, and a sum of 120,500 for over_speed or 121 for the other kinds.
    const milliseconds = sumOf(alerts, ({ time, end }) => end - time);
    const duration = Math.round(milliseconds / 1000);
    return [kind, { count: alerts.length, duration, sum: kind === 'over_speed' ? milliseconds : duration }];
  });
  return { engine_hours: totalsIn(vehicle, period).engineHours, alerts: Object.fromEntries(kinds) };
}

/**
 * The lowest health score that counts as major; a score of exactly 2 is already on that side.
 */
const MAJOR = 2;

function tripDataIn(vehicle: Vehicle, period: Period) {
  const stretches = stretchesIn(vehicle, period);
  const totals = totalsOf(vehicle, stretches);
  // The two health conditions below test the same score with >= and <, so the hours of each entry
  // go to exactly one of them.
  const days = hoursByHealthIn(vehicle, period);
  // Slope is the sum of the uphill gradients and not their mean; slope_count goes with it so that
  // a mean can be formed. Gradients of 2 and 4 give 6 and 2, a mean of 3.
  const { uphill, downhill, flat } = terrainOf(stretches);
  return {
    total_engine_hrs: totals.engineHours,
    major_critical_health_condition: sumOf(days, ({ score, hours }) => (score >= MAJOR ? hours : 0)),
    minor_good_health_condition: sumOf(days, ({ score, hours }) => (score < MAJOR ? hours : 0)),
    uphill: sumOf(uphill, ({ km }) => km),
    downhill: sumOf(downhill, ({ km }) => km),
    flat: sumOf(flat, ({ km }) => km),
    total_tracked_distance: totals.km,
    slope: sumOf(uphill, ({ gradient }) => gradient),
    slope_count: uphill.length,
  };
}

export const comparisonEndpoints = [
  get(
    'vehicle/compare/vehicle-performance',
    comparisonQuery.extend({ is_kvq: yes }),
    signedIn((call) => {
      // The is_kvq flag picks one kind of summary for all the named vehicles at once, whatever
      // each of them is. The usage has the same shape either way.
      const summary = byVehicle(call, call.query.is_kvq ? machinePerformanceIn : truckPerformanceIn);
      return ok({ result: { summary, usage: byVehicle(call, usageIn) } });
    }),
  ),
  get(
    'vehicle/compare/driving-behavior',
    comparisonQuery,
    signedIn((call) => ok({ result: byVehicle(call, behaviorIn) })),
  ),
  get(
    'vehicle/compare/trip-data',
    comparisonQuery,
    signedIn((call) => ok({ result: byVehicle(call, tripDataIn) })),
  ),
];
