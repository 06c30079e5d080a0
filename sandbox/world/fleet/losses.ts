import { beginningOf, daysIn } from './calendar';
import { checkUpAt, type Finding } from './health';
import { type Period, stretchesIn } from './stretches';
import { sumOf, type Totals, totalsIn, totalsOf } from './totals';
import type { Vehicle } from './vehicles';

/** A working day on which the health algorithms had something to complain of. */
export interface BadHealthDay extends Period {
  /** Vehicle and day: enough to find it again. */
  id: string;
  findings: Finding[];
  totals: Totals;
  /** The part of the day's fuel that a healthy engine would have saved. */
  excessFuel: number;
}

const EXCESS_PER_SEVERITY = 0.02;

export function badHealthOn(vehicle: Vehicle, day: number): BadHealthDay | undefined {
  const begins = beginningOf(vehicle, day);
  const findings = checkUpAt(vehicle, begins)?.findings.filter(({ severity }) => severity > 0) ?? [];
  if (findings.length === 0) return undefined;
  const stretches = stretchesIn(vehicle, { from: begins, to: beginningOf(vehicle, day + 1) });
  const totals = totalsOf(vehicle, stretches);
  const [first] = stretches;
  const last = stretches.at(-1);
  if (!first || !last || !totals.fuel) return undefined;
  const excessFuel = totals.fuel * EXCESS_PER_SEVERITY * sumOf(findings, ({ severity }) => severity);
  return { id: `${vehicle.id}-${day}`, from: first.from, to: last.to, findings, totals, excessFuel };
}

/** Those that began in a period and were over by now. */
export function badHealthDaysIn(vehicle: Vehicle, { from, to }: Period, now: number): BadHealthDay[] {
  return daysIn(vehicle, { from, to })
    .flatMap((day) => badHealthOn(vehicle, day) ?? [])
    .filter((day) => day.from >= from && day.from < to && day.to <= now);
}

/** The part of its fuel that an engine with a particulate filter burns to clean it. */
const REGENERATION_SHARE = 0.012;

export const regenerationFuelIn = (vehicle: Vehicle, period: Period): number =>
  vehicle.adblueTank ? (totalsIn(vehicle, period).fuel ?? 0) * REGENERATION_SHARE : 0;
