import { distanceBetween } from '@/core/geo/distance';
import { isValidRegion } from '@/core/geo/regions';
import { isPlace } from '@/core/geo/toCoordinate';
import type { Coordinate, Region } from '@/platform/map/types';
import { findNearest } from './findNearest';
import type { GeofenceRecord } from './types';

/** Each shape is a view of its own on a phone. Where more are in sight they are specks, which nobody tells apart. */
export const MOST_SHAPES = 300;

const METRES_PER_DEGREE = 69 * 1609.34;

/** Its reach is the whole span of latitude, not half: what lies just out of sight stands ready for a drag. */
export function isGeofenceInRegion(center: Coordinate | undefined, region: Region | null): boolean {
  if (!isPlace(center) || !isValidRegion(region)) return false;
  return distanceBetween(center, region) <= region.latitudeDelta * METRES_PER_DEGREE;
}

interface Sight {
  /** Where the map came to rest. */
  region: Region | null;
  disableRegionFiltering?: boolean;
  /** Is never among those left out for being too many. */
  currentGeofenceId?: string;
}

/** Of too many, those nearest to the map's middle. They keep their order, so that no shape is drawn anew. */
export function getGeofencesToDraw(
  records: Record<string, GeofenceRecord>,
  { region, disableRegionFiltering, currentGeofenceId }: Sight,
): GeofenceRecord[] {
  const passed = Object.values(records).filter(
    ({ fence_center }) => disableRegionFiltering || isGeofenceInRegion(fence_center, region),
  );
  if (passed.length <= MOST_SHAPES) return passed;
  const nearest = region ? findNearest(passed, region, MOST_SHAPES) : [];
  const kept = new Set([currentGeofenceId, ...nearest.map(({ geofence }) => geofence.id)]);
  return passed.filter(({ id }) => kept.has(id));
}
