export interface Coordinates {
  latitude: number;
  longitude: number;
}

/** Metres, at the equator. */
export const EARTH_RADIUS = 6_378_137;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Whole metres along the great circle; not a number when a coordinate is none. */
export function distanceBetween(from: Coordinates, to: Coordinates): number {
  const haversine =
    Math.sin(radians(to.latitude - from.latitude) / 2) ** 2 +
    Math.cos(radians(from.latitude)) *
      Math.cos(radians(to.latitude)) *
      Math.sin(radians(to.longitude - from.longitude) / 2) ** 2;
  return Math.round(2 * EARTH_RADIUS * Math.asin(Math.sqrt(Math.min(1, haversine))));
}
