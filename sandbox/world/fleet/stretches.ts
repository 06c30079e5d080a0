import { reportAt } from './reports';
import { type Segment, TRAITS } from './segments';
import { timelineBetween } from './timeline';
import type { Vehicle } from './vehicles';

/** From one moment up to, but not including, another. */
export interface Period {
  from: number;
  to: number;
}

/** The part of a segment with running engine that falls into a period. Every report adds these up. */
export interface Stretch extends Period {
  segment: Segment;
  km: number;
  engineHours: number;
  /** Litres, kilograms or kilowatt-hours. */
  used: number;
}

function stretchOf(segment: Segment, from: number, to: number): Stretch {
  const before = from === segment.start ? segment.before : reportAt(segment, from);
  const after = to === segment.end ? segment.after : reportAt(segment, to);
  return {
    segment,
    from,
    to,
    km: after.odometer - before.odometer,
    engineHours: after.engineHours - before.engineHours,
    used: before.fuel - after.fuel,
  };
}

export const isUnderWay = ({ segment }: Stretch): boolean => segment.fromKm !== segment.toKm;

/** The work that the device saw in a period. No stretch reaches across one of the `cuts`, which come in order. */
export function stretchesIn(vehicle: Vehicle, { from, to }: Period, cuts: readonly number[] = []): Stretch[] {
  const stretches: Stretch[] = [];
  if (from >= to) return stretches;
  for (const segment of timelineBetween(vehicle, from, to)) {
    if (!TRAITS[segment.activity].runsEngine || segment.signal === 'lost') continue;
    let start = Math.max(from, segment.start);
    const end = Math.min(to, segment.end);
    for (const cut of cuts) {
      if (cut <= start || cut >= end) continue;
      stretches.push(stretchOf(segment, start, cut));
      start = cut;
    }
    stretches.push(stretchOf(segment, start, end));
  }
  return stretches;
}
