import { draw } from './draw';
import { remainder } from './remainder';
import type { Drive, Tour } from './rotas';
import { fuelFor, IDLING_VARIES, lastFilling, levelFilledTo, type Tank } from './tanks';
import type { Vehicle } from './vehicles';

/** What the instruments of a vehicle show. */
export interface Gauges {
  /** Kilometres. */
  odometer: number;
  engineHours: number;
  /** Litres, kilograms or kilowatt-hours in the tank or battery. */
  fuel: number;
  /** Litres. */
  adblue: number;
}

/** The vehicles of a rota don't all drive the same tour on one day: each began with another. */
const turnOn = ({ key, rota }: Vehicle, workday: number): number => workday + (key % rota.tours.length);

export function tourOn(vehicle: Vehicle, workday: number): Tour {
  const { id, rota } = vehicle;
  const tour = rota.tours[remainder(turnOn(vehicle, workday), rota.tours.length)];
  if (!tour) throw new Error(`${id} has nowhere to go`);
  return tour;
}

/** Hours that the engine has run at a standstill before this working day. Days differ, but their sum is known. */
const idledBefore = ({ key, rota }: Vehicle, workday: number): number =>
  rota.idleHours * (workday + IDLING_VARIES * draw(key, 'idling', workday));

export const idleHoursOn = (vehicle: Vehicle, workday: number): number =>
  idledBefore(vehicle, workday + 1) - idledBefore(vehicle, workday);

/** Kilometres and engine hours before this working day: the tours come in turn, so nothing has to be added up. */
function doneBefore(vehicle: Vehicle, workday: number): Drive {
  const { rota } = vehicle;
  const rounds = Math.floor(turnOn(vehicle, workday) / rota.tours.length);
  const { before } = tourOn(vehicle, workday);
  return {
    km: rounds * rota.km + before.km,
    loadedKm: rounds * rota.loadedKm + before.loadedKm,
    hours: rounds * rota.hours + before.hours + idledBefore(vehicle, workday),
  };
}

/** The gauges at the beginning of a working day, before any tank is filled. */
export function gaugesBefore(vehicle: Vehicle, workday: number): Gauges {
  const done = doneBefore(vehicle, workday);
  const levelOf = (tank: Tank) => {
    const filling = lastFilling(tank, workday - 1);
    const used = fuelFor(vehicle, done) - fuelFor(vehicle, doneBefore(vehicle, filling));
    return levelFilledTo(tank, filling) - used * tank.share;
  };
  const age = draw(vehicle.key, 'age');
  return {
    odometer: done.km + 10_000 + 80_000 * age,
    engineHours: done.hours + 400 + 2_000 * age,
    fuel: levelOf(vehicle.fuelTank),
    adblue: vehicle.adblueTank ? levelOf(vehicle.adblueTank) : 0,
  };
}
