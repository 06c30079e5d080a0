import { distanceBetween } from '@/core/geo/distance';
import type { Coordinate } from '@/platform/map/types';

/** Metres. A moving vehicle reports sooner, so a longer leg was driven while the app didn't follow it. */
const LONGEST_LEG = 5000;

/** Cuts a live trail where positions are missing, so that no straight line is drawn across the gap. */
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
