import type { Coordinate, Region } from '@/platform/map/types';

type MaybePoint = Partial<Coordinate> | null | undefined;

/** Degrees that a region spans where its points don't differ. */
const LEAST_SPAN = 0.01;

const isPoint = (point: MaybePoint): point is Coordinate =>
  typeof point?.latitude === 'number' && typeof point.longitude === 'number';

/** The smallest region that holds all points: a single one gives spans of 0. */
export function enclose(points: readonly Coordinate[]): Region | undefined {
  let [south, north, west, east] = [Infinity, -Infinity, Infinity, -Infinity];
  for (const { latitude, longitude } of points) {
    south = Math.min(south, latitude);
    north = Math.max(north, latitude);
    west = Math.min(west, longitude);
    east = Math.max(east, longitude);
  }
  if (!Number.isFinite(south + north + west + east)) return undefined;
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: north - south,
    longitudeDelta: east - west,
  };
}

/** Frames the points without a margin. Nothing when the first is no point, or when any holds NaN. */
export function getRegionForCoordinates(
  points: readonly MaybePoint[] | null | undefined,
): Region | undefined {
  const region = points && isPoint(points[0]) ? enclose(points.filter(isPoint)) : undefined;
  return (
    region && {
      ...region,
      latitudeDelta: region.latitudeDelta || LEAST_SPAN,
      longitudeDelta: region.longitudeDelta || LEAST_SPAN,
    }
  );
}
