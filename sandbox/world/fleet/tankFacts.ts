import { HOUR } from './calendar';
import type { Spec } from './data/models';
import { draw, drawBetween } from './draw';
import { rounded } from './fixRecord';
import type { Gauges } from './gauges';
import type { Segment } from './segments';
import { backFrom } from './timeline';
import { chargePercentOf } from './totals';
import type { Vehicle } from './vehicles';

/** Kilograms in a litre, for what is sold by weight. */
const DENSITIES: Partial<Record<Spec['fuel']['type'], number>> = { cng: 0.18, lng: 0.42 };

/** The back end tells every tank's level in litres, also that of gas. */
export const litresOf = ({ spec }: Vehicle, fuel: number): number =>
  rounded(fuel / (DENSITIES[spec.fuel.type] ?? 1));

/** A level of which a vehicle warns. */
export const fuelLevelOf = (vehicle: Vehicle, fuel: number) => ({
  fuel_level: litresOf(vehicle, fuel),
  ...(DENSITIES[vehicle.spec.fuel.type] && { amount_in_kgs: rounded(fuel) }),
});

export const metresOf = ({ odometer }: Gauges): number => Math.round(odometer * 1000);

/** What AdBlue's records call `odo`: accounts of construction equipment get engine hours there. */
export const adblueOdoOf = ({ owner }: Vehicle, gauges: Gauges): number =>
  owner.config.ui.account_type === 'ce' ? rounded(gauges.engineHours) : metresOf(gauges);

const readingsAfter = ({ before, after }: Segment, vehicle: Vehicle) => ({
  end_level: litresOf(vehicle, after.fuel),
  odo: metresOf(before),
  end_odo: metresOf(after),
  vehicle_odo: { value: rounded(after.odometer, 1) },
  engine_hours: rounded(after.engineHours),
});

export function fuelMoved(segment: Segment, vehicle: Vehicle) {
  const moved = Math.abs(segment.after.fuel - segment.before.fuel);
  const density = DENSITIES[vehicle.spec.fuel.type];
  return {
    amount: litresOf(vehicle, moved),
    ...(density && { amount_in_kgs: rounded(moved), density }),
    ...readingsAfter(segment, vehicle),
  };
}

const luckIn = ({ start }: Segment, { key }: Vehicle, what: string) =>
  draw(key, what, Math.floor(start / 1000));

/** Now and then the algorithm has doubts about a filling. */
export function fuelFilled(segment: Segment, vehicle: Vehicle) {
  const luck = luckIn(segment, vehicle, 'doubt');
  const avg = rounded(luck * 100 - 10, 1);
  return {
    ...fuelMoved(segment, vehicle),
    ...(luck < 0.2 && { missing_alert_type: avg > 0 ? 'refill' : 'theft', probable_variation: { avg } }),
    ...(luck > 0.9 && { FTC_refill_pending: true }),
  };
}

export const adblueMoved = ({ before, after }: Segment, vehicle: Vehicle) => ({
  amount: rounded(Math.abs(after.adblue - before.adblue)),
  end_level: rounded(after.adblue),
  odo: adblueOdoOf(vehicle, after),
});

/** A level sensor may lose contact while the engine shakes it at a standstill; `amount` is by how much it jumped. */
export function sensorFaultIn(segment: Segment, vehicle: Vehicle) {
  const isShaken = segment.activity === 'idling' || segment.activity === 'digging';
  if (!isShaken || vehicle.spec.fuel.type !== 'diesel') return undefined;
  if (luckIn(segment, vehicle, 'sensor') > (vehicle.hasBadFuelSensor ? 0.3 : 0.01)) return undefined;
  const amount = rounded(segment.after.fuel * drawBetween([0.3, 1], vehicle.key, 'jump'));
  return { amount, ...readingsAfter(segment, vehicle) };
}

/** Kilowatts from which a charger counts as fast. */
const FAST = 120;
/** The share of a charger's output that arrives in the battery. */
const CHARGING_YIELD = 0.93;

export const chargingTypeOf = ({ before, after, start, end }: Segment) =>
  (after.fuel - before.fuel) / ((end - start) / HOUR) > FAST ? 'fast' : 'slow';

function chargingBefore(vehicle: Vehicle, time: number): Segment {
  const past = backFrom(vehicle, time - 1);
  for (;;) {
    const { value } = past.next();
    if (value.activity === 'charging') return value;
  }
}

export function charged(segment: Segment, vehicle: Vehicle) {
  const { before, after, start, end } = segment;
  const percent = (kwh: number) => rounded(chargePercentOf(vehicle, kwh));
  const kwh = after.fuel - before.fuel;
  const lastFull = chargingBefore(vehicle, start).after;
  const odometer = rounded(after.odometer, 1);
  return {
    duration: end - start,
    start_soc: percent(before.fuel),
    end_soc: percent(after.fuel),
    amount: percent(kwh),
    energy_consumed: rounded(kwh),
    charger_side_kwh_consump: rounded(kwh / CHARGING_YIELD),
    charging_type: chargingTypeOf(segment),
    // Kilometres here, unlike in the events of a tank.
    end_odo: odometer,
    vehicle_end_odo: odometer,
    last_discharge_distance: rounded(before.odometer - lastFull.odometer, 1),
    last_discharge_soc: percent(lastFull.fuel - before.fuel),
    last_discharge_kwh: rounded(lastFull.fuel - before.fuel),
  };
}
