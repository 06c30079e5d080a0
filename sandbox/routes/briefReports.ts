/*
 * Answers requests for short reports on vehicles: daily rows, health counts, engine hours, mileage
 * and specifications. Several of them first cut the requested period at local midnights with
 * partsOf and then work out one row for each part, so the caller's time zone decides where a day
 * begins. Figures come from the vehicle's totals, faults and check-ups in that part. Vehicles are
 * looked up by path or by query, and a single one that isn't found ends in an error answer.
 */
import { z } from 'zod';
import { aboutVehicle } from '../requests/aboutVehicle';
import { pageQuery } from '../requests/paging';
import { periodOf } from '../requests/periodOf';
import { timeZoneOf } from '../requests/timeZoneOf';
import { idList, isAmong } from '../requests/vehiclesAsked';
import { get, noQuery, type SignedInCall, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { vehiclesOpenTo } from '../world/access';
import { daysIn, localDaysBetween, localTimeText } from '../world/fleet/calendar';
import { faultsAt } from '../world/fleet/faults';
import { checkUpAt, checkUpOn } from '../world/fleet/health';
import { badHealthDaysIn } from '../world/fleet/losses';
import { stateAt } from '../world/fleet/states';
import type { Period } from '../world/fleet/stretches';
import { ratioOf, sumOf, totalsIn } from '../world/fleet/totals';
import type { Vehicle } from '../world/fleet/vehicles';

type AnyCall = SignedInCall<unknown, undefined>;

/** The period of the request, cut at the local midnights that `isCut` keeps. */
function partsOf(call: AnyCall, isCut: (localDate: string) => boolean = () => true): Period[] {
  const { from, to } = periodOf(call.params, call.region.clock.now());
  const timeZone = timeZoneOf(call);
  // Midnights are instants, so the local date is needed to decide which to keep. A midnight equal
  // to the start is left out, as it would make an empty first part.
  const cuts = localDaysBetween(timeZone, from, to).filter(
    (midnight) => midnight > from && isCut(localTimeText(timeZone, midnight).slice(0, 10)),
  );
  // Each part ends where the next begins, so nothing is lost or counted twice. Cuts at A and B
  // give start to A, A to B, and B to end; without cuts the whole period is one part.
  return [from, ...cuts].map((start, index) => ({ from: start, to: cuts[index] ?? to }));
}

const dailyQuery = {
  pnum: pageQuery.pnum.optional(),
  psize: pageQuery.psize.optional(),
  get_mean_mileage: z.enum(['true', 'false']).optional(),
};

/**
 * The parts are paged before their totals are worked out, so days outside the page cost nothing.
 */
function dailyRows(vehicle: Vehicle, call: SignedInCall<{ pnum?: number; psize?: number }, undefined>) {
  const days = partsOf(call);
  // Without a page size all the days make one page. With ten days, page 2 of size 4 is slice(4,
  // 8), the fifth to the eighth day.
  const { pnum = 1, psize = days.length } = call.query;
  return days.slice((pnum - 1) * psize, pnum * psize).map((day) => {
    const { km, fuel, engineHours, movingSeconds } = totalsIn(vehicle, day);
    return {
      timestamp: day.from,
      distance: km,
      fuel_consumed: fuel,
      mileage: ratioOf(km, fuel),
      engine_hours: engineHours,
      total_moving_time: Math.round(movingSeconds * 1000),
    };
  });
}

/**
 * Says which midnights partsOf keeps. Monthly keeps those that begin the first of a month, so 20
 * January to 10 March falls into three parts, the first and last incomplete; aggregate keeps none
 * and gives one row.
 */
const MILEAGE_CUTS = { monthly: (date: string) => date.endsWith('-01'), aggregate: () => false };

export const briefReportEndpoints = [
  get(
    'reports/brief_daily/:from/:to',
    z.strictObject({ vid: z.string(), awa: z.literal('true'), ...dailyQuery }),
    signedIn((call) => {
      const vehicle = vehiclesOpenTo(call.person, call.region.vehicles).find(
        ({ id }) => id === call.query.vid,
      );
      // A vehicle that doesn't exist and one that isn't open to the caller look the same from
      // outside.
      if (!vehicle) return fail(404, 'No such vehicle');
      const reports = dailyRows(vehicle, call);
      // Who asks for the mean mileage gets the bare rows; the others get them by vehicle.
      return ok({
        result: call.query.get_mean_mileage === 'true' ? reports : [{ vehicle_id: vehicle.id, reports }],
      });
    }),
  ),

  get(
    'vehicle/:vid/daily_report/:from/:to',
    z.strictObject(dailyQuery),
    aboutVehicle((vehicle, call) => ok({ result: dailyRows(vehicle, call) })),
  ),

  get(
    'vehicles/:vid/health_logs/daily_latest/:from/:to',
    z.strictObject({ day_wise_dtc_health_algo_count: z.literal('true').optional() }),
    aboutVehicle((vehicle, call) => {
      // A fault counts for a part if it was cleared after the part began, so one repaired during
      // the day still shows on that day. A part without a check-up counts zero findings.
      const report_result = partsOf(call).map(({ from, to }) => ({
        timestamp: from,
        dtc_count: faultsAt(vehicle, to).filter(({ cleared }) => cleared > from).length,
        health_algo_count:
          checkUpAt(vehicle, to)?.findings.filter(({ severity }) => severity > 0).length ?? 0,
      }));
      return ok({ result: { report_result } });
    }),
  ),

  get(
    'vehicles/:vid/health_algo_logs/:from/:to',
    z.strictObject({ algo_name: z.string(), get_count: z.literal('true'), health_status: idList }),
    aboutVehicle((vehicle, { region, params, query }) => {
      const { from, to } = periodOf(params, region.clock.now());
      // The check-up's own time is tested too, because a day that lies only partly in the period
      // may have its check-up outside it. The start belongs to the period and the end doesn't.
      const logs = daysIn(vehicle, { from, to })
        .map((day) => checkUpOn(vehicle, day))
        .flatMap((checkUp) => (checkUp && checkUp.time >= from && checkUp.time < to ? checkUp.findings : []))
        .filter(
          ({ check, severity }) => check.key === query.algo_name && isAmong(query.health_status, severity),
        );
      return ok({ result: logs.length });
    }),
  ),

  get(
    'vehicle/:vid/getEngineHourReading/:time',
    noQuery,
    aboutVehicle((vehicle, { region, params: { time } }) => {
      // The single time goes in as both ends, so that it is read by the same rules as any period;
      // only the end is used.
      const { to } = periodOf({ from: time, to: time }, region.clock.now());
      return ok({ result: { value: stateAt(vehicle, to).report.engineHours } });
    }),
  ),

  get(
    'vehicle/:vid/mileage/loss_calcs_model/:from/:to',
    z.strictObject({ format: z.enum(['monthly', 'aggregate']), spec_id: z.string() }),
    aboutVehicle((vehicle, call) => {
      // Expected mileage leaves out the fuel blamed on bad health. A part of 400 km on 100 litres,
      // 20 of them excess, is observed at 4 km a litre and expected at 5.
      const result = partsOf(call, MILEAGE_CUTS[call.query.format]).map((part) => {
        const { km, fuel = 0 } = totalsIn(vehicle, part);
        const excess = sumOf(badHealthDaysIn(vehicle, part, part.to), ({ excessFuel }) => excessFuel);
        return {
          timestamp: part.from,
          observed_mileage: ratioOf(km, fuel),
          expected_mileage: ratioOf(km, fuel - excess),
        };
      });
      return ok({ result });
    }),
  ),

  get(
    'vehicle/getspecsV2',
    z.strictObject({ vids: idList }),
    signedIn(({ region, person, query }) => {
      // Naming no vehicles gives an empty object here, not the whole fleet, because the test is a
      // plain includes and not isAmong.
      const vehicles = vehiclesOpenTo(person, region.vehicles).filter(({ id }) => query.vids.includes(id));
      return ok({ specs: Object.fromEntries(vehicles.map(({ id, spec }) => [id, spec])) });
    }),
  ),
];
