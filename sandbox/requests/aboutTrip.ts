import { type Answer, type SignedInCall, signedIn } from '../server/endpoint';
import { fail } from '../server/envelope';
import { vehiclesOpenTo } from '../world/access';
import { findTrip, type PlannedTrip } from '../world/fleet/plannedTrips';

/** For a signed-in request about the trip that its path names as ":id"; a running one ends now. */
export const aboutTrip = <Query, Body>(
  answer: (trip: PlannedTrip, call: SignedInCall<Query, Body>) => Answer,
) =>
  signedIn<Query, Body>((call) => {
    const { person, region, params } = call;
    const now = region.clock.now();
    const trip = findTrip(vehiclesOpenTo(person, region.vehicles), params.id ?? '', now);
    return trip ? answer({ ...trip, to: Math.min(trip.to, now) }, call) : fail(404, 'No such trip');
  });
