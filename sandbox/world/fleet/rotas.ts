import type { RotaRow } from './data/rotas';
import { drawBetween } from './draw';
import { ROADS, type Road } from './roads';

/** A drive from one stop to the next. */
export interface Leg extends Drive {
  road: Road;
  fromKm: number;
  toKm: number;
  /** What its cargo makes a kilometre cost, against the usual. */
  load: number;
}

/** Kilometres driven and hours needed for them. */
export interface Drive {
  km: number;
  /** The kilometres that would take as much fuel with the usual load. */
  loadedKm: number;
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

function legBetween(from: string, to: string, load: number): Leg {
  for (const road of ROADS) {
    const fromKm = road.places.get(from);
    const toKm = road.places.get(to);
    if (fromKm === undefined || toKm === undefined) continue;
    const km = Math.abs(toKm - fromKm);
    return { road, fromKm, toKm, load, km, loadedKm: km * load, hours: km / road.kmh };
  }
  throw new Error(`No road leads from ${from} to ${to}`);
}

const total = (drives: Drive[]): Drive => ({
  km: drives.reduce((sum, { km }) => sum + km, 0),
  loadedKm: drives.reduce((sum, { loadedKm }) => sum + loadedKm, 0),
  hours: drives.reduce((sum, { hours }) => sum + hours, 0),
});

export function buildRota({ tours: rows, idleHours, beginsBetween }: RotaRow): Rota {
  const tours: Tour[] = [];
  for (const [start = '', ...stops] of rows) {
    const load = drawBetween([0.82, 1.15], tours.length, stops.join());
    const legs = stops.map((stop, index) => legBetween(stops[index - 1] ?? start, stop, load));
    tours.push({ legs, ...total(legs), before: total(tours) });
  }
  return { tours, ...total(tours), idleHours, beginsBetween };
}
