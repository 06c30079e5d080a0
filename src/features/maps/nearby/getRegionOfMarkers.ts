import { getRegionForCoordinates } from '@/core/geo/getRegionForCoordinates';
import { widenRegion } from '@/core/geo/regions';
import { isPlace } from '@/core/geo/toCoordinate';
import type { Coordinate, Region } from '@/platform/map/types';

/** The map's edges would cut the outermost markers in half. */
const WITH_MARGIN = 1.3;

/** Frames those that have a position. */
export function getRegionOfMarkers(markers: readonly Partial<Coordinate>[]): Region | undefined {
  const region = getRegionForCoordinates(markers.filter(isPlace));
  return region && widenRegion(region, WITH_MARGIN);
}
