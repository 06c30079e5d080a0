import type { Coordinate } from '@/platform/map/types';

/** Whether b is no corner on the way from a to c: the way turns the wrong way there, or not at all. */
export function removeMiddle(a: Coordinate, b: Coordinate, c: Coordinate): boolean {
  const [backX, backY] = [a.latitude - b.latitude, a.longitude - b.longitude];
  const [onX, onY] = [c.latitude - b.latitude, c.longitude - b.longitude];
  const cross = backX * onY - backY * onX;
  return cross < 0 || (cross === 0 && backX * onX + backY * onY <= 0);
}

function endsInNoCorner(chain: readonly Coordinate[], next: Coordinate): boolean {
  const [before, last] = chain.slice(-2);
  return before !== undefined && last !== undefined && removeMiddle(before, last, next);
}

/** Andrew's monotone chain, with degrees taken as a plane: the corners against the clock, from the southernmost. */
export function getConvexHull(points: Coordinate[]): Coordinate[] {
  if (points.length < 3) return points;
  const sorted = [...points].sort(
    (one, other) => one.latitude - other.latitude || one.longitude - other.longitude,
  );
  const chain: Coordinate[] = [];
  for (const point of [...sorted, ...[...sorted].reverse()]) {
    while (endsInNoCorner(chain, point)) chain.pop();
    chain.push(point);
  }
  // The way has come back to its first point.
  return chain.slice(0, -1);
}
