import { distanceBetween } from '@/core/geo/distance';
import { isValidRegion } from '@/core/geo/regions';
import { isPlace } from '@/core/geo/toCoordinate';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import type { Coordinate, Region } from '@/platform/map/types';

/** Each shape is a view of its own on a phone, and thousands of them would stall the map. */
export const MOST_SHAPES = 300;

const METRES_PER_DEGREE = 69 * 1609.34;

/** Its reach is the whole span of latitude, not half: what lies just out of sight stands ready for a drag. */
export function isGeofenceInRegion(center: Coordinate | undefined, region: Region | null): boolean {
  if (!center || !region) return false;
  // First, since it tells for most of thousands.
  if (Math.abs(center.latitude - region.latitude) > region.latitudeDelta) return false;
  if (!isPlace(center) || !isValidRegion(region)) return false;
  return distanceBetween(center, region) <= region.latitudeDelta * METRES_PER_DEGREE;
}

/** Share of the span within which a geofence counts as in sight: a map's corners lie beyond its half. */
const SIGHT = 0.75;

/** In degrees on a flat earth, which is exact enough to rank by. */
const gapBetween = (one: Coordinate, other: Coordinate) =>
  Math.sqrt((one.latitude - other.latitude) ** 2 + (one.longitude - other.longitude) ** 2);

/** Lowest for what would be missed most: those in sight, the largest first, then the others, the nearest first. */
function rankOf({ fence_center: center, radius, points }: GeofenceRecord, region: Region): number {
  if (!center) return Number.MAX_VALUE;
  const size = radius ? radius / METRES_PER_DEGREE : gapBetween(center, points?.[0] ?? center);
  const gap = gapBetween(center, region) - size;
  return gap <= SIGHT * Math.max(region.latitudeDelta, region.longitudeDelta) ? -size : gap;
}

interface Sight {
  /** Where the map came to rest. */
  region: Region | null;
  disableRegionFiltering?: boolean;
  /** Is never among those left out for being too many. */
  currentGeofenceId?: string;
}

/** Of too many, those that would be missed most. They keep their order, so that no shape is drawn anew. */
export function getGeofencesToDraw(
  geofences: readonly GeofenceRecord[],
  { region, disableRegionFiltering, currentGeofenceId }: Sight,
): GeofenceRecord[] {
  const passed = geofences.filter(
    ({ fence_center }) => disableRegionFiltering || isGeofenceInRegion(fence_center, region),
  );
  if (passed.length <= MOST_SHAPES) return passed;
  const foremost = (
    region ? passed.map((geofence) => ({ id: geofence.id, rank: rankOf(geofence, region) })) : []
  )
    .sort((one, other) => one.rank - other.rank)
    .slice(0, MOST_SHAPES);
  const kept = new Set([currentGeofenceId, ...foremost.map(({ id }) => id)]);
  return passed.filter(({ id }) => kept.has(id));
}
