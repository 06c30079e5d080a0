import { type Column, defineTable } from '../dashboard/table';
import type { Stretch } from '../world/fleet/stretches';
import { ratioOf, type Totals, totalsOf } from '../world/fleet/totals';
import { stretchRows } from './stretchRows';

const total =
  (figure: keyof Totals): Column<Stretch> =>
  (stretch, vehicle) =>
    totalsOf(vehicle, [stretch])[figure];

export const trips = defineTable<Stretch>({
  ...stretchRows(),
  timeColumn: 'start_time',
  columns: {
    distance: ({ km }) => km * 1000,
    odo_distance_km: total('km'),
    duration: total('movingSeconds'),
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
