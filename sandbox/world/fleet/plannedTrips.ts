/*
 * Derives one trip per vehicle and day from the timeline instead of storing any. The id carries
 * vehicle and day, so a lookup rebuilds the same trip from it. Both lookups hide a trip that has
 * not begun at the given moment.
 */
import { dayAt, workdaysBefore } from './calendar';
import { timelineOf } from './day';
import { tourOn } from './gauges';
import type { Road } from './roads';
import type { Period } from './stretches';
import type { Vehicle } from './vehicles';

/** The tour of one day, from the first metre driven to the last. */
export interface PlannedTrip extends Period {
  /** Vehicle and day: enough to find the trip again. */
  id: string;
  vehicle: Vehicle;
  km: number;
  startOdometer: number;
  startPlace: string;
  endPlace: string;
}

/**
 * Needs an exactly equal distance; a drive that begins or ends between places gets the road's name
 * instead.
 */
const placeAt = ({ places, name }: Road, km: number): string =>
  [...places].find(([, placeKm]) => placeKm === km)?.[0] ?? name;

/**
 * Stretches without a change of kilometres are dropped, so rest before the first drive and after
 * the last is left out, while stops between drives still count.
 */
function tripOn(vehicle: Vehicle, day: number): PlannedTrip | undefined {
  if (!vehicle.hasPlannedTrips) return undefined;
  const drives = timelineOf(vehicle, day).filter(({ fromKm, toKm }) => fromKm !== toKm);
  const [first] = drives;
  const last = drives.at(-1);
  if (!first || !last) return undefined;
  return {
    id: `${vehicle.id}-trip-${day}`,
    vehicle,
    from: first.start,
    to: last.end,
    km: tourOn(vehicle, workdaysBefore(vehicle, day)).km,
    startOdometer: first.before.odometer,
    startPlace: placeAt(first.road, first.fromKm),
    endPlace: placeAt(last.road, last.toKm),
  };
}

/** The trip of the vehicle's day, once it has begun. */
export function tripAt(vehicle: Vehicle, time: number): PlannedTrip | undefined {
  const trip = tripOn(vehicle, dayAt(vehicle, time));
  return trip && trip.from <= time ? trip : undefined;
}

export const tripStatusAt = ({ to }: PlannedTrip, time: number) => (time < to ? 'on_going' : 'completed');

/**
 * "in7-trip-20000" gives vehicle "in7" and day 20000. An id of another form leaves vehicleId
 * undefined, which matches no vehicle.
 */
export function findTrip(vehicles: readonly Vehicle[], id: string, now: number): PlannedTrip | undefined {
  const [, vehicleId, day] = /^(\w+)-trip-(\d{5})$/.exec(id) ?? [];
  const vehicle = vehicles.find((candidate) => candidate.id === vehicleId);
  const trip = vehicle && tripOn(vehicle, Number(day));
  return trip && trip.from <= now ? trip : undefined;
}
