/*
 * Serves a vehicle's past in two forms: pages of recent records, or addresses of the archives for
 * a period. The path with a final slash takes page requests only; the one without takes either,
 * and the query's shape decides.
 */
import { z } from 'zod';
import { aboutVehicle } from '../requests/aboutVehicle';
import { pageOf, pageQuery } from '../requests/paging';
import { periodOf } from '../requests/periodOf';
import { yes, yesOrNo } from '../requests/vehicleScope';
import { get, type SignedInCall } from '../server/endpoint';
import { ok } from '../server/envelope';
import { historyRecordsBetween } from '../world/fleet/historyRecords';
import type { Vehicle } from '../world/fleet/vehicles';
import { KEPT_RECENT_FOR, listArchives } from '../world/historyArchives';

const pageRequest = z.strictObject({ ...pageQuery, alertlog: yes, no_total: yes, no_dp_filter: yesOrNo });
const listingRequest = z.strictObject({
  fetch_result_from_multiple_sources: z.literal('true'),
  no_dp_filter: yesOrNo,
});

function recentPage(
  vehicle: Vehicle,
  { region, params, query }: SignedInCall<z.output<typeof pageRequest>, undefined>,
) {
  const now = region.clock.now();
  // A start earlier than now - KEPT_RECENT_FOR is raised to that moment below, so a longer period
  // yields just its recent part.
  const { from, to } = periodOf(params, now);
  // Both ends count.
  const records = historyRecordsBetween(vehicle, Math.max(from, now - KEPT_RECENT_FOR), to + 1);
  const { page, paging } = pageOf(records, query);
  // JSON leaves out undefined values, so a client that sent no_total gets paging without a total.
  return ok({ hist: page, paging: { ...paging, total: query.no_total ? undefined : paging.total } });
}

/** Clients that turn pages end the path with a slash; those that move the start time or list archives don't. */
export const historyEndpoints = [
  get('vehicle/:vid/history/:from/:to/', pageRequest, aboutVehicle(recentPage)),
  get(
    'vehicle/:vid/history/:from/:to',
    z.union([pageRequest, listingRequest]),
    aboutVehicle((vehicle, call) => {
      const { region, params, query, origin } = call;
      // listingRequest has no pnum and, being strict, refuses one, so the key tells the two shapes
      // apart. The test also narrows the query to the type that recentPage takes.
      if ('pnum' in query) return recentPage(vehicle, { ...call, query });
      const addresses = listArchives(region, vehicle, periodOf(params, region.clock.now()));
      return ok({ s3_location_results: addresses.map((address) => origin + address) });
    }),
  ),
];
