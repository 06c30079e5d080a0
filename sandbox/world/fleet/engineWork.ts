import { beginningOf, daysIn } from './calendar';
import { carriesFreight } from './circumstances';
import { drawBetween } from './draw';
import type { Activity } from './segments';
import { Sighting } from './sighting';
import { type Period, type Stretch, stretchesIn } from './stretches';
import { ratioOf, sumOf } from './totals';
import type { Vehicle } from './vehicles';

/** Percent of what the engine could give. */
const LOADS: Partial<Record<Activity, number>> = { driving: 58, speeding: 82, crawling: 44, digging: 63 };
const TICKING_OVER = 12;
/** Of the load, for a lorry that comes back empty. */
const WHEN_EMPTY = 0.7;

function loadIn({ segment: { activity, isReturning } }: Stretch, vehicle: Vehicle): number {
  const load = LOADS[activity];
  if (load === undefined) return TICKING_OVER;
  const ownWeight = drawBetween([0.88, 1.12], vehicle.key, 'thirst');
  return load * ownWeight * (isReturning && carriesFreight(vehicle) ? WHEN_EMPTY : 1);
}

/** The mean load over the engine's hours, in percent. */
export const engineLoadOf = (vehicle: Vehicle, stretches: readonly Stretch[]): number | undefined =>
  ratioOf(
    sumOf(stretches, (stretch) => loadIn(stretch, vehicle) * stretch.engineHours),
    sumOf(stretches, (stretch) => stretch.engineHours),
  );

/** The engine's hours of each day, with the health score at which the vehicle began its work on it. */
export const hoursByHealthIn = (vehicle: Vehicle, period: Period) =>
  daysIn(vehicle, period).flatMap((day) => {
    const from = Math.max(period.from, beginningOf(vehicle, day));
    const to = Math.min(period.to, beginningOf(vehicle, day + 1));
    const stretches = stretchesIn(vehicle, { from, to });
    const [first] = stretches;
    if (!first) return [];
    const hours = sumOf(stretches, ({ engineHours }) => engineHours);
    return { score: new Sighting(vehicle, first.from).health.score, hours };
  });
