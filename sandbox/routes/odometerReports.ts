/*
 * Reports the odometer and engine hours of vehicles at both ends of a period, as a JSON page or as
 * a sheet. Both endpoints build their rows with rowOf. The page cuts the list of vehicles first,
 * so it takes readings just for those it shows, while the export covers all that were asked for.
 */
import { z } from 'zod';
import { tableSheet } from '../files/tableSheet';
import { pageOf, pageQuery } from '../requests/paging';
import { periodOf } from '../requests/periodOf';
import { timeZoneOf } from '../requests/timeZoneOf';
import { idList, vehiclesAsked } from '../requests/vehiclesAsked';
import { get, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { localTimeText } from '../world/fleet/calendar';
import { rounded } from '../world/fleet/fixRecord';
import { stateAt } from '../world/fleet/states';
import type { Period } from '../world/fleet/stretches';
import type { Vehicle } from '../world/fleet/vehicles';
import { KM_PER_MILE } from '../world/imperial';

/** The last that was heard of the meters until then. */
function readingAt(vehicle: Vehicle, time: number) {
  // The timestamp is the report's own, not the time asked for: a vehicle last heard at 08:00 and
  // asked about at 10:00 answers with 08:00 and the figures of then.
  const { report } = stateAt(vehicle, time);
  return {
    odo_km: rounded(report.odometer),
    engine_hours: rounded(report.engineHours),
    timestamp: report.time,
  };
}

/**
 * If nothing was heard between the two ends, both readings come from the same report and are
 * equal.
 */
const rowOf = (vehicle: Vehicle, { from, to }: Period) => ({
  v: { id: vehicle.id, plate: vehicle.plate, tag: vehicle.plate },
  report: { start: readingAt(vehicle, from), end: readingAt(vehicle, to) },
});

export const odometerReportEndpoints = [
  get(
    'reports/odometer/:from/:to',
    z.strictObject({ ...pageQuery, vids: idList }),
    signedIn((call) => {
      const period = periodOf(call.params, call.region.clock.now());
      const { page, paging } = pageOf(vehiclesAsked(call, call.query.vids), call.query);
      return ok({ result: { reports: page.map((vehicle) => rowOf(vehicle, period)), paging } });
    }),
  ),

  get(
    'reports/odometer/:from/:to/export',
    z.strictObject({
      vehicles: idList,
      us_export: z.literal('true').optional(),
      show_engine_hours: z.literal('true'),
    }),
    signedIn((call) => {
      const period = periodOf(call.params, call.region.clock.now());
      const timeZone = timeZoneOf(call);
      // km says how many kilometres make one unit, so the columns divide by it: about 161 km
      // become 100 mi, and with 1 the figure stays as it is.
      const [unit, km] = call.query.us_export ? ['mi', KM_PER_MILE] : ['km', 1];
      return tableSheet(
        'Odometer',
        {
          Vehicle: ({ v }) => v.plate,
          // This is the time of the reading, so it may lie before the start of the period asked
          // for.
          From: ({ report }) => localTimeText(timeZone, report.start.timestamp),
          To: ({ report }) => localTimeText(timeZone, report.end.timestamp),
          // The heading and the divisor come from the same pair above and have to change together.
          // Engine hours need no conversion.
          [`Odometer at start (${unit})`]: ({ report }) => report.start.odo_km / km,
          [`Odometer at end (${unit})`]: ({ report }) => report.end.odo_km / km,
          'Engine hours at start': ({ report }) => report.start.engine_hours,
          'Engine hours at end': ({ report }) => report.end.engine_hours,
        },
        vehiclesAsked(call, call.query.vehicles).map((vehicle) => rowOf(vehicle, period)),
      );
    }),
  ),
];
