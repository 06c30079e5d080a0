import { beginningOf, daysSinceRest, workdaysBefore } from './calendar';
import { draw, drawBetween } from './draw';
import { gaugesBefore, idleHoursOn, tourOn } from './gauges';
import type { Leg } from './rotas';
import type { Activity, Segment, Signal } from './segments';
import { standstillsOf } from './standstills';
import { lastFilling, levelFilledTo, type Tank } from './tanks';
import { TimelineWriter } from './timelineWriter';
import type { Vehicle } from './vehicles';

/** What a vehicle does from the beginning of one of its days to the beginning of the next, without a gap. */
export function timelineOf(vehicle: Vehicle, day: number): Segment[] {
  const workday = workdaysBefore(vehicle, day);
  const { legs } = tourOn(vehicle, workday);
  const [leg] = legs;
  if (!leg) throw new Error(`${vehicle.id} has nowhere to go`);

  const chance = Math.floor(draw(vehicle.key, 'day', day) * 2 ** 32);
  const isUnplugged = isDeviceUnplugged(vehicle, day);
  const writer = new TimelineWriter(
    vehicle,
    { time: beginningOf(vehicle, day), gauges: gaugesBefore(vehicle, workday), leg },
    (activity, index) => (isUnplugged ? 'lost' : signalIn(activity, chance, index)),
  );
  if (daysSinceRest(vehicle, day) > 0) {
    writer.spend('parked', drawBetween([0.4, 1.4], chance, 'sets out'));
    fillUp(writer, vehicle, workday, chance);
    drive(writer, vehicle, workday, chance);
  }
  writer.parkUntil(beginningOf(vehicle, day + 1));
  return writer.segments;
}

/** Litres or kilograms an hour at the pump. */
const PUMP = { fuel: 1500, adblue: 300 };
/** Kilowatts of a charger. */
const CHARGER = { slow: 90, fast: 180 };
const FAST_CHANCE = 0.4;

const THEFT_CHANCE = 0.06;

/** How a tank loses what no engine uses, and before what share of its fillings. Liquid gas boils off. */
const LOSSES: Partial<Record<Vehicle['spec']['fuel']['type'], [Activity, number]>> = {
  diesel: ['losingFuel', THEFT_CHANCE],
  cng: ['losingFuel', 0.15],
  lng: ['venting', 0.4],
};

function fillUp(
  writer: TimelineWriter,
  { spec, fuelTank, adblueTank }: Vehicle,
  workday: number,
  chance: number,
) {
  const isDue = (tank: Tank) => lastFilling(tank, workday) === workday;
  const missing = (tank: Tank) => levelFilledTo(tank, workday) - writer.levels[tank.id];

  if (isDue(fuelTank)) {
    // Thieves come only before a filling: what they took is made up for, and the days after needn't know of it.
    const [loss, lossChance = 0] = LOSSES[spec.fuel.type] ?? [];
    if (loss && draw(chance, 'theft') < lossChance) {
      const stolen = writer.levels.fuel * drawBetween([0.15, 0.5], chance, 'stolen');
      writer.spend(loss, 0.15, { fuel: -stolen });
    }
    const fuel = missing(fuelTank);
    const charger = CHARGER[draw(chance, 'charger') < FAST_CHANCE ? 'fast' : 'slow'];
    if (spec.fuel.type === 'ev') writer.spend('charging', fuel / charger, { fuel });
    else writer.spend('refuelling', fuel / PUMP.fuel, { fuel });
  }
  if (adblueTank && isDue(adblueTank)) {
    if (draw(chance, 'adblue theft') < 2 * THEFT_CHANCE) {
      writer.spend('losingAdblue', 0.05, { adblue: -writer.levels.adblue * 0.4 });
    }
    const adblue = missing(adblueTank);
    writer.spend('refillingAdblue', adblue / PUMP.adblue, { adblue });
  }
}

/** Hours that a vehicle stands with its engine off between the legs of a tour. */
const STOPPED_HOURS = 3;

function drive(writer: TimelineWriter, vehicle: Vehicle, workday: number, chance: number): void {
  const { legs } = tourOn(vehicle, workday);
  const idleHours = idleHoursOn(vehicle, workday);
  const shares = legs.map((_, index) => drawBetween([0.3, 1], chance, 'idles', index));
  const allShares = shares.reduce((sum, share) => sum + share, 0);
  const standstills = standstillsOf(
    vehicle,
    shares.map((share) => (idleHours * share) / allShares),
  );
  for (const [index, leg] of legs.entries()) {
    writer.setOut(leg);
    driveLeg(writer, leg, chance + index);
    const standstill = standstills[index];
    if (standstill) writer.spend(standstill.activity, standstill.hours, { thirst: standstill.thirst });
    const stoppedHours = (STOPPED_HOURS / legs.length) * drawBetween([0.5, 1.5], chance, 'stops', index);
    if (index < legs.length - 1) writer.spend('stopped', stoppedHours);
  }
}

/** Something a driver does on a part of a leg. What it gains or loses in time, the rest of the leg makes up for. */
interface Manner {
  activity: Activity;
  /** Up to which number drawn it is this one. */
  upTo: number;
  /** How fast, against the usual speed of the road. */
  pace: [number, number];
  /** How much of the leg's time it takes. */
  lasts: [number, number];
}

const MANNERS: Manner[] = [
  { activity: 'speeding', upTo: 0.16, pace: [1.55, 1.75], lasts: [0.03, 0.1] },
  { activity: 'crawling', upTo: 0.26, pace: [0.12, 0.2], lasts: [0.08, 0.15] },
  { activity: 'freerunning', upTo: 0.34, pace: [1.1, 1.25], lasts: [0.02, 0.05] },
];

/** On shorter legs nothing of note happens. */
const EVENTFUL_KM = 20;

function driveLeg(writer: TimelineWriter, { fromKm, toKm, km, hours }: Leg, chance: number): void {
  const luck = draw(chance, 'manner');
  const manner = km > EVENTFUL_KM ? MANNERS.find(({ upTo }) => luck < upTo) : undefined;
  if (!manner) {
    writer.spend('driving', hours, { toKm });
    return;
  }
  const lasts = drawBetween(manner.lasts, chance, 'lasts');
  const covers = lasts * drawBetween(manner.pace, chance, 'pace');
  const begins = drawBetween([0.15, 0.7], chance, 'begins');
  const kmAt = (share: number) => fromKm + (toKm - fromKm) * share;
  writer.spend('driving', hours * (1 - lasts) * begins, { toKm: kmAt((1 - covers) * begins) });
  writer.spend(manner.activity, hours * lasts, { toKm: kmAt((1 - covers) * begins + covers) });
  writer.spend('driving', hours * (1 - lasts) * (1 - begins), { toKm });
}

/** Sometimes a device has no view of the sky or no network while the vehicle stands. */
function signalIn(activity: Activity, chance: number, index: number): Signal {
  if (activity !== 'parked' && activity !== 'stopped') return 'good';
  const luck = draw(chance, 'signal', index);
  if (luck < 0.025) return 'lost';
  return luck < 0.05 ? 'noFix' : 'good';
}

const MONTH = 30;

/** Now and then somebody takes the device off for some days. The vehicle goes on working unseen. */
function isDeviceUnplugged({ key }: Vehicle, day: number): boolean {
  const month = Math.floor(day / MONTH);
  if (draw(key, 'unplugged', month) > 0.1) return false;
  const from = Math.floor(drawBetween([0, 20], key, 'unplugged from', month));
  const days = Math.ceil(drawBetween([0, 8], key, 'unplugged for', month));
  const dayOfMonth = day - month * MONTH;
  return dayOfMonth >= from && dayOfMonth < from + days;
}
