import type { Geofence } from '../geofences';
import { hubAround } from '../hubs';
import { DAY } from './calendar';
import { positionAlong } from './roads';
import type { Segment } from './segments';
import type { Period } from './stretches';
import { timelineBetween } from './timeline';
import type { Vehicle } from './vehicles';

/** A standstill inside a hub, from arrival to departure. Passing through is no visit. */
export interface HubVisit extends Period {
  vehicle: Vehicle;
  hub: Geofence;
}

/** From leaving one hub to arriving at the next, which may be the same. */
export interface HubTrip extends Period {
  vehicle: Vehicle;
  start: Geofence;
  end: Geofence;
}

const hubOf = (hubs: readonly Geofence[], { road, fromKm, toKm }: Segment) =>
  fromKm === toKm ? hubAround(hubs, positionAlong(road, fromKm)) : undefined;

/** No visit and no trip takes longer. */
const LONGEST = 3 * DAY;

/** The visits that began in a period or within reach of it, up to now. One that goes on ends now. */
function visitsAround(vehicle: Vehicle, hubs: readonly Geofence[], { from, to }: Period, now: number) {
  const visits: (HubVisit & { wasSeen: boolean })[] = [];
  for (const segment of timelineBetween(vehicle, from - LONGEST, Math.min(to + LONGEST, now))) {
    const hub = hubOf(hubs, segment);
    if (!hub) continue;
    const end = Math.min(segment.end, now);
    const last = visits.at(-1);
    if (last?.to === segment.start) last.to = end;
    else visits.push({ vehicle, hub, from: segment.start, to: end, wasSeen: segment.signal !== 'lost' });
  }
  return visits;
}

const beginsIn =
  ({ from, to }: Period) =>
  (begun: Period) =>
    begun.from >= from && begun.from < to;

/** The visits that began in a period and were over by now. */
export const hubVisitsIn = (
  vehicle: Vehicle,
  hubs: readonly Geofence[],
  period: Period,
  now: number,
): HubVisit[] =>
  visitsAround(vehicle, hubs, period, now)
    .filter(({ wasSeen, to }) => wasSeen && to < now)
    .filter(beginsIn(period));

/** The trips that began in a period and were over by now. */
export function hubTripsIn(
  vehicle: Vehicle,
  hubs: readonly Geofence[],
  period: Period,
  now: number,
): HubTrip[] {
  const visits = visitsAround(vehicle, hubs, period, now);
  return visits
    .flatMap((left, index) => {
      const next = visits[index + 1];
      return next?.wasSeen ? { vehicle, start: left.hub, end: next.hub, from: left.to, to: next.from } : [];
    })
    .filter(beginsIn(period));
}
