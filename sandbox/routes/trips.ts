/*
 * Looks up planned trips by id and reports each as it stands now, with its status, distance,
 * odometers and ends. Trips are sought just among the vehicles that are open to the person and
 * match the query. The ends are given as geofences when hubs lie around both, and as place names
 * otherwise.
 */
import { z } from 'zod';
import { idList, isAmong } from '../requests/vehiclesAsked';
import { get, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { vehiclesOpenTo } from '../world/access';
import { rounded } from '../world/fleet/fixRecord';
import { findTrip, type PlannedTrip, tripStatusAt } from '../world/fleet/plannedTrips';
import { positionOf } from '../world/fleet/roads';
import { stateAt } from '../world/fleet/states';
import type { Geofence } from '../world/geofences';
import { hubAround, hubsOf } from '../world/hubs';

/** A trip runs between geofences when both of its ends are hubs. */
function endsOf({ startPlace, endPlace }: PlannedTrip, hubs: readonly Geofence[]) {
  // Both place names become positions first, and each position is then matched to a hub around it.
  const [start, end] = [startPlace, endPlace]
    .map(positionOf)
    .map(([lat, lng]) => hubAround(hubs, { lat, lng }));
  // One hub isn't enough: if either end lacks one, both ends are given by name.
  return start && end
    ? {
        geofence_independent: false,
        start_geofence: { id: start.id, tag: [start.tag] },
        end_geofence: { id: end.id, tag: [end.tag] },
      }
    : { geofence_independent: true, start_location: { name: startPlace }, end_location: { name: endPlace } };
}

/**
 * The end odometer is read at the trip's end or now, whichever is earlier, so it grows while the
 * trip runs and then stands still. Before the start the vehicle may show less, and the larger
 * value wins: a reading of 480 against a start of 500 gives 500.
 */
const tripRecordOf = (trip: PlannedTrip, hubs: readonly Geofence[], now: number) => ({
  id: trip.id,
  vehicle_id: trip.vehicle.id,
  status: tripStatusAt(trip, now),
  start_time: trip.from,
  total_distance: rounded(trip.km, 1),
  start_odometer: rounded(trip.startOdometer, 1),
  end_odometer: rounded(
    Math.max(trip.startOdometer, stateAt(trip.vehicle, Math.min(now, trip.to)).report.odometer),
    1,
  ),
  ...endsOf(trip, hubs),
});

export const tripEndpoints = [
  get(
    'trip/definition/getbyids',
    z.strictObject({
      ids: idList,
      odometer: z.literal('true'),
      geofence: z.literal('true'),
      vehicle: idList,
    }),
    signedIn(({ region, person, accountId, query }) => {
      const now = region.clock.now();
      const vehicles = vehiclesOpenTo(person, region.vehicles).filter(({ id }) => isAmong(query.vehicle, id));
      // The answer follows the order of the ids asked for, and an id without a trip among these
      // vehicles is dropped instead of failing the request.
      const trips = query.ids.flatMap((id) => findTrip(vehicles, id, now) ?? []);
      return ok({
        result: trips.map((trip) => tripRecordOf(trip, hubsOf({ region, person, accountId }), now)),
      });
    }),
  ),
];
