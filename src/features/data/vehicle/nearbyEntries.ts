/*
 * Turns received vehicles into entries for a list of what is near a given point, sorted by
 * distance. The list that comes in keeps its order, as the sorting works on the mapped copy.
 */
import { splitDuration } from '@/core/format/duration';
import { type Coordinates, distanceBetween } from '@/core/geo/distance';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import type { NearbyVehicleEntry } from './types/nearby';

function toEntry(vehicle: ReceivedVehicle, near: Coordinates, now: number): NearbyVehicleEntry {
  const { last_state: fix, status_object } = vehicle;
  // An undefined coordinate becomes NaN, not 0, which would be a real place; rankOf then puts the
  // entry last.
  const location = { latitude: Number(fix?.loc?.lat), longitude: Number(fix?.loc?.lng) };
  return {
    id: vehicle.id,
    plate: vehicle.plate || vehicle.tag,
    status: vehicle.status || status_object?.state,
    location,
    ...location,
    rotation: fix?.hd,
    vehicleType: vehicle.vehicle_type,
    specId: vehicle.spec_id,
    timeSince: splitDuration(now - (status_object?.last_update ?? now)),
    distanceFromVehicle: distanceBetween(near, location) / 1000,
  };
}

/** Farther than any other, yet finite: two of them must compare as equal. */
const rankOf = ({ distanceFromVehicle }: NearbyVehicleEntry) =>
  Number.isNaN(distanceFromVehicle) ? Number.MAX_VALUE : distanceFromVehicle;

/** Nearest first, and those without a position last. */
export function toNearbyEntries(
  vehicles: readonly ReceivedVehicle[],
  near: Coordinates,
): NearbyVehicleEntry[] {
  // Read once, so that all entries count their time from the same moment.
  const now = Date.now();
  return vehicles.map((vehicle) => toEntry(vehicle, near, now)).sort((a, b) => rankOf(a) - rankOf(b));
}
