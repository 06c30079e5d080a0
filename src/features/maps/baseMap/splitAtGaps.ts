import { distanceBetween } from '@/core/geo/distance';
import type { Coordinate } from '@/platform/map/types';

/** Metres, more than any tracker lets a vehicle go between two fixes: what is longer was driven while nobody watched. */
const LONGEST_LEG = 5000;

/** The stretches of a vehicle's trail that were watched: no line is drawn between them. */
export function splitAtGaps(points: readonly Coordinate[]): Coordinate[][] {
  const stretches: Coordinate[][] = [];
  for (const point of points) {
    const stretch = stretches.at(-1);
    const last = stretch?.at(-1);
    if (stretch && last && distanceBetween(last, point) <= LONGEST_LEG) stretch.push(point);
    else stretches.push([point]);
  }
  return stretches;
}
