import type { RotaRow } from './data/rotas';
import { ROADS, type Road } from './roads';

/** A drive from one stop to the next. */
export interface Leg {
  road: Road;
  fromKm: number;
  toKm: number;
  km: number;
  hours: number;
}

/** Kilometres driven and hours needed for them. */
export interface Drive {
  km: number;
  hours: number;
}

export interface Tour extends Drive {
  legs: Leg[];
  /** Driven on the tours before this one, since the rota began anew. */
  before: Drive;
}

export interface Rota extends Drive {
  tours: Tour[];
  idleHours: number;
  beginsBetween: [number, number];
}

function legBetween(from: string, to: string): Leg {
  for (const road of ROADS) {
    const fromKm = road.places.get(from);
    const toKm = road.places.get(to);
    if (fromKm === undefined || toKm === undefined) continue;
    const km = Math.abs(toKm - fromKm);
    return { road, fromKm, toKm, km, hours: km / road.kmh };
  }
  throw new Error(`No road leads from ${from} to ${to}`);
}

const total = (drives: Drive[]): Drive => ({
  km: drives.reduce((sum, { km }) => sum + km, 0),
  hours: drives.reduce((sum, { hours }) => sum + hours, 0),
});

export function buildRota({ tours: rows, idleHours, beginsBetween }: RotaRow): Rota {
  const tours: Tour[] = [];
  for (const [start = '', ...stops] of rows) {
    const legs = stops.map((stop, index) => legBetween(stops[index - 1] ?? start, stop));
    tours.push({ legs, ...total(legs), before: total(tours) });
  }
  return { tours, ...total(tours), idleHours, beginsBetween };
}
