import { isUnderWay, type Period, type Stretch, stretchesIn } from './stretches';
import type { Vehicle } from './vehicles';

export interface Totals {
  km: number;
  movingSeconds: number;
  engineHours: number;
  /** Litres or kilograms; an electric vehicle has none. */
  fuel?: number;
  /** Only an electric vehicle has these. */
  kwh?: number;
  chargePercent?: number;
  regeneratedKwh?: number;
}

/** What braking gives back. The gauges show what is used beyond it. */
const REGENERATED_KWH_PER_KM = 0.18;

export const sumOf = <Item>(items: readonly Item[], amountOf: (item: Item) => number): number =>
  items.reduce((sum, item) => sum + amountOf(item), 0);

/** Nothing where there is nothing to divide by. */
export const ratioOf = (part: number | undefined, whole: number | undefined): number | undefined =>
  part === undefined || !whole ? undefined : part / whole;

export const isElectric = ({ spec }: Vehicle): boolean => spec.fuel.type === 'ev';

export const chargePercentOf = ({ fuelTank }: Vehicle, kwh: number): number =>
  (kwh / fuelTank.capacity) * 100;

export function totalsOf(vehicle: Vehicle, stretches: readonly Stretch[]): Totals {
  const km = sumOf(stretches, (stretch) => stretch.km);
  const used = sumOf(stretches, (stretch) => stretch.used);
  const movingSeconds = sumOf(stretches.filter(isUnderWay), ({ from, to }) => (to - from) / 1000);
  const engineHours = sumOf(stretches, (stretch) => stretch.engineHours);
  if (!isElectric(vehicle)) return { km, movingSeconds, engineHours, fuel: used };
  return {
    km,
    movingSeconds,
    engineHours,
    kwh: used,
    chargePercent: chargePercentOf(vehicle, used),
    regeneratedKwh: km * REGENERATED_KWH_PER_KM,
  };
}

export const totalsIn = (vehicle: Vehicle, period: Period): Totals =>
  totalsOf(vehicle, stretchesIn(vehicle, period));
