import type { Coordinate } from '@/platform/map/types';
import { EARTH_RADIUS } from './distance';

const DEGREES = 180 / Math.PI;

/** The south-west and north-east corners of the box around a circle of so many metres. */
export function getBoundsOfDistance(
  { latitude, longitude }: Coordinate,
  metres: number,
): [Coordinate, Coordinate] {
  const angle = metres / EARTH_RADIUS;
  const north = angle * DEGREES;
  // A circle around a pole takes in every longitude.
  const sine = Math.sin(angle) / Math.cos(latitude / DEGREES);
  const east = sine < 1 ? Math.asin(sine) * DEGREES : 180;
  return [
    { latitude: Math.max(latitude - north, -90), longitude: longitude - east },
    { latitude: Math.min(latitude + north, 90), longitude: longitude + east },
  ];
}
