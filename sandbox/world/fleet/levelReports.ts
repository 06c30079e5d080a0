import { type Report, reportAt } from './reports';
import { TRAITS } from './segments';
import type { Period } from './stretches';
import { timelineBetween } from './timeline';
import type { Vehicle } from './vehicles';

const SHORTEST_STEP = 10 * 60_000;
/** A long period is thinned to about so many steps. */
const MOST_STEPS = 2000;

/** What draws a tank's level: both ends of each segment, and steps between them while the engine runs. */
export function levelReportsOf(vehicle: Vehicle, { from, to }: Period): Report[] {
  const step = Math.max(SHORTEST_STEP, Math.ceil((to - from) / MOST_STEPS));
  return [...(from < to ? timelineBetween(vehicle, from, to) : [])]
    .filter(({ signal }) => signal !== 'lost')
    .flatMap((segment) => {
      const [first, last] = [Math.max(from, segment.start), Math.min(to, segment.end) - 1];
      const count = TRAITS[segment.activity].runsEngine ? Math.ceil((last - first) / step) : 1;
      const times = Array.from({ length: count }, (_, index) => first + index * step);
      return [...times, last].map((time) => reportAt(segment, time));
    });
}
