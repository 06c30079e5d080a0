import { type Column, defineTable, type Scope } from '../dashboard/table';
import { type Stretch, stretchesIn } from '../world/fleet/stretches';
import { ratioOf, type Totals, totalsOf } from '../world/fleet/totals';
import type { Vehicle } from '../world/fleet/vehicles';

interface Trip {
  start: number;
  totals: Totals;
}

/** A day's work is one trip, its standstills included: who asks for trips that moved still gets all of their fuel. */
function tripsIn(vehicle: Vehicle, scope: Scope): Trip[] {
  const days = new Map<number | undefined, [Stretch, ...Stretch[]]>();
  for (const stretch of stretchesIn(vehicle, scope, scope.days)) {
    const midnight = scope.days.findLast((day) => day <= stretch.from);
    days.set(midnight, [...(days.get(midnight) ?? []), stretch]);
  }
  return [...days.values()].map((work) => ({ start: work[0].from, totals: totalsOf(vehicle, work) }));
}

const total =
  (figure: keyof Totals): Column<Trip> =>
  ({ totals }) =>
    totals[figure];

/** Clients leave out trips without a duration, so a genset's lasts for as long as it runs. */
const durationOf: Column<Trip> = ({ totals }, { spec }) =>
  spec.vehicle_type === 'genset' ? totals.engineHours * 3600 : totals.movingSeconds;

export const trips = defineTable<Trip>({
  itemsOf: tripsIn,
  timeOf: ({ start }) => start,
  timeColumn: 'start_time',
  columns: {
    distance: ({ totals }) => totals.km * 1000,
    odo_distance_km: total('km'),
    duration: durationOf,
    engine_hours: total('engineHours'),
    fuel: total('fuel'),
    calibrated_kwh_consumed: total('kwh'),
    calibrated_charge_consumed: total('chargePercent'),
    total_regeneration: total('regeneratedKwh'),
  },
  ratios: {
    mileage: (sum) => ratioOf(sum('odo_distance_km'), sum('fuel')),
    mileage_lph: (sum) => ratioOf(sum('fuel'), sum('engine_hours')),
  },
});
