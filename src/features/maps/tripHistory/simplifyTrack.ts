import type { Coordinate } from '@/platform/map/types';

/** To the segment and not to the endless line: a track may end where it began. */
function squaredDistance(point: Coordinate, from: Coordinate, to: Coordinate): number {
  const north = to.latitude - from.latitude;
  const east = to.longitude - from.longitude;
  const up = point.latitude - from.latitude;
  const right = point.longitude - from.longitude;
  const length = north * north + east * east;
  const along = length > 0 ? Math.max(0, Math.min(1, (up * north + right * east) / length)) : 0;
  return (up - along * north) ** 2 + (right - along * east) ** 2;
}

/**
 * Ramer-Douglas-Peucker, with degrees as plane coordinates: keeps both ends, and the points without which the line
 * would stray by more than the tolerance. It has a stack of its own, since a long track would overflow the engine's.
 */
export function simplifyTrack<Point extends Coordinate>(
  points: readonly Point[],
  tolerance: number,
): Point[] {
  const isKept = new Uint8Array(points.length);
  const spans: [number, number][] = [[0, points.length - 1]];

  for (let span = spans.pop(); span; span = spans.pop()) {
    const [first, last] = span;
    const [from, to] = [points[first], points[last]];
    if (!from || !to) continue;
    isKept[first] = 1;
    isKept[last] = 1;

    let farthest = first;
    let most = tolerance * tolerance;
    for (let index = first + 1; index < last; index++) {
      const distance = squaredDistance(points[index] ?? from, from, to);
      if (distance <= most) continue;
      farthest = index;
      most = distance;
    }
    if (farthest > first) spans.push([first, farthest], [farthest, last]);
  }
  return points.filter((_, index) => isKept[index]);
}
