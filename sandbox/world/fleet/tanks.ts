import type { Model } from './data/models';
import { draw, drawBetween } from './draw';
import { remainder } from './remainder';
import type { Drive, Rota } from './rotas';

/** A fuel tank, an AdBlue tank or a battery. It is filled at the beginning of every so many working days. */
export interface Tank {
  id: 'fuel' | 'adblue';
  capacity: number;
  /** What it loses for a unit of fuel used. */
  share: number;
  fillEvery: number;
  key: number;
}

/** Litres of AdBlue that a diesel engine takes with a litre of fuel. */
const SHARES = { fuel: 1, adblue: 0.05 };

/** The part of a tank that may be used up before it is filled again. */
const USABLE = 0.78;

/** A working day idles between so many times the rota's hours. */
export const IDLING_VARIES = 0.35;

export const fuelFor = ({ uses }: Model, { loadedKm, hours }: Omit<Drive, 'km'>): number =>
  uses.perKm * loadedKm + uses.perHour * hours;

export function tankFor(id: Tank['id'], capacity: number, model: Model, rota: Rota, key: number): Tank {
  const idleHours = rota.idleHours * (1 + IDLING_VARIES);
  const mostFuel = Math.max(
    ...rota.tours.map(({ loadedKm, hours }) => fuelFor(model, { loadedKm, hours: hours + idleHours })),
  );
  const fillEvery = Math.max(1, Math.floor((capacity * USABLE) / (mostFuel * SHARES[id])));
  return { id, capacity, share: SHARES[id], fillEvery, key };
}

/** The last working day, up to this one, that began with filling the tank. */
export function lastFilling({ id, fillEvery, key }: Tank, workday: number): number {
  return workday - remainder(workday + Math.floor(draw(key, id) * fillEvery), fillEvery);
}

/** The level up to which it was filled then. */
export const levelFilledTo = ({ id, capacity, key }: Tank, workday: number): number =>
  capacity * drawBetween([0.9, 0.97], key, id, workday);
