import { distanceBetween } from '@/core/geo/distance';
import { isPlace } from '@/core/geo/toCoordinate';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import type { Coordinate } from '@/platform/map/types';

interface Measured {
  geofence: GeofenceRecord;
  /** Metres to its centre. */
  distance: number;
}

/** The first place whose distance is not smaller. */
function lowerBound(sorted: readonly Measured[], distance: number): number {
  let [low, high] = [0, sorted.length];
  while (low < high) {
    const middle = (low + high) >>> 1;
    if ((sorted[middle]?.distance ?? Infinity) < distance) low = middle + 1;
    else high = middle;
  }
  return low;
}

/** The nearest first, and of two equally near the later one. Only so many are ever kept in order, out of thousands. */
export function findNearest(
  geofences: readonly GeofenceRecord[],
  point: Coordinate,
  count: number,
): Measured[] {
  const nearest: Measured[] = [];
  for (const geofence of geofences) {
    if (!isPlace(geofence.fence_center)) continue;
    const distance = distanceBetween(geofence.fence_center, point);
    const place = lowerBound(nearest, distance);
    if (place >= count) continue;
    nearest.splice(place, 0, { geofence, distance });
    if (nearest.length > count) nearest.pop();
  }
  return nearest;
}
