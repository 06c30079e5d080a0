import { cameraFacts } from './cameraAlerts';
import type { Gauges } from './gauges';
import { topSpeedIn } from './reports';
import { type Activity, type Segment, TRAITS } from './segments';
import { LONG_IDLING } from './standstills';
import { adblueMoved, charged, fuelFilled, fuelLevelOf, fuelMoved } from './tankFacts';
import type { Tank } from './tanks';
import type { Vehicle } from './vehicles';

/** Figures of an alert, under the names and in the units of the back end's alert tables. */
export type Facts = Record<string, unknown>;

interface Spell {
  type: string;
  /** Shorter ones are not worth an alert. */
  minutes?: number;
  /** It is told once it has lasted those minutes, not only when it is over. */
  isToldEarly?: true;
  /** Kilometres an hour that it must reach. */
  fromSpeed?: number;
  facts(segment: Segment, vehicle: Vehicle): Facts;
}

const kmOf = ({ fromKm, toKm }: Segment): number => Math.abs(toKm - fromKm);
const millisecondsOf = ({ start, end }: Segment): number => end - start;
const secondsOf = (segment: Segment): number => Math.round(millisecondsOf(segment) / 1000);
const gained = ({ before, after }: Segment, gauge: keyof Gauges): number =>
  Math.abs(after[gauge] - before[gauge]);

/** What a vehicle does for a while, and the alert that it makes. */
export const SPELLS: Partial<Record<Activity, Spell>> = {
  speeding: {
    type: 'over_speed',
    // A bus that hurries through town breaks no limit.
    fromSpeed: 60,
    facts: (segment) => ({
      duration: millisecondsOf(segment),
      max_speed: topSpeedIn(segment),
      distance_covered: kmOf(segment),
    }),
  },
  crawling: { type: 'slow_running', facts: (segment) => ({ duration: millisecondsOf(segment) }) },
  freerunning: {
    type: 'freerun',
    facts: (segment) => ({
      duration: secondsOf(segment),
      max_speed: topSpeedIn(segment),
      distance: kmOf(segment) * 1000,
    }),
  },
  idling: {
    type: 'idling',
    minutes: LONG_IDLING,
    facts: (segment) => ({
      idletime: secondsOf(segment),
      fuel_consumed: gained(segment, 'fuel'),
      start_time: segment.start,
      end_time: segment.end,
    }),
  },
  stopped: {
    type: 'stoppage',
    minutes: 45,
    isToldEarly: true,
    facts: (segment) => ({ duration: millisecondsOf(segment), stoppage_going_on: false }),
  },
  refuelling: { type: 'fuel_bhara', facts: fuelFilled },
  losingFuel: { type: 'fuel_chori', facts: fuelMoved },
  venting: { type: 'venting', facts: fuelMoved },
  refillingAdblue: { type: 'def_bhara', facts: adblueMoved },
  losingAdblue: { type: 'def_chori', facts: adblueMoved },
  charging: { type: 'ev_charged', facts: charged },
};

/** Something that happens in a moment on the road. */
interface Incident {
  type: string;
  /** How often in a hundred hours of driving. */
  per100Hours: number;
  needsCamera?: true;
  needsDiesel?: true;
  /** Kilometres an hour below which it doesn't happen. */
  fromSpeed?: number;
  facts(speed: number, time: number, luck: number, vehicle: Vehicle): Facts;
}

const seenByCamera = (type: string, per100Hours: number): Incident => ({
  type,
  per100Hours,
  needsCamera: true,
  facts: (_, time, luck, vehicle) => cameraFacts(type, vehicle, time, luck),
});

export const INCIDENTS: Incident[] = [
  {
    type: 'hard_brake',
    per100Hours: 7,
    fromSpeed: 15,
    facts: (speed, _, luck) => ({
      high_speed: speed,
      stsp: speed,
      ensp: speed * luck * 0.6,
      dur: Math.round(2 + luck * 3),
    }),
  },
  {
    type: 'harsh_acceleration',
    per100Hours: 5,
    fromSpeed: 15,
    facts: (speed, _, luck) => ({
      high_speed: speed,
      stsp: speed * luck * 0.6,
      ensp: speed,
      dur: Math.round(3 + luck * 4),
    }),
  },
  { type: 'overacc', per100Hours: 2, facts: () => ({}) },
  { type: 'engine_over_running', per100Hours: 2, needsDiesel: true, facts: () => ({}) },
  { type: 'regen_inhibit_switch', per100Hours: 1, needsDiesel: true, facts: () => ({}) },
  seenByCamera('fcw', 20),
  seenByCamera('tailgating', 25),
  seenByCamera('mobile_phone', 15),
  seenByCamera('distracted_driving', 20),
  seenByCamera('drowsiness', 5),
  seenByCamera('seatbelt_violation', 6),
  seenByCamera('lane_departure_warning', 15),
  seenByCamera('no_driver_detected', 4),
  seenByCamera('lens_covered', 3),
  seenByCamera('pcw', 6),
  seenByCamera('unverified_driver', 6),
  seenByCamera('emergency_recording', 3),
  seenByCamera('sd_card_tampered', 3),
];

/** The part of a tank below which its level counts as low. */
export const LOW = 0.18;

interface LowLevel {
  type: string;
  /** Share of the segment's time after which it was reached. */
  after: number;
  facts: Facts;
}

/** A battery warns by its charge, not as a tank. */
export function lowLevelIn(
  { activity, before, after }: Segment,
  { id, capacity }: Tank,
  vehicle: Vehicle,
): LowLevel | undefined {
  if (vehicle.spec.fuel.type === 'ev') return undefined;
  const level = capacity * LOW;
  if (!TRAITS[activity].runsEngine || before[id] < level || after[id] >= level) return undefined;
  return {
    after: (before[id] - level) / (before[id] - after[id]),
    ...(id === 'fuel'
      ? { type: 'fuel_low_level', facts: fuelLevelOf(vehicle, level) }
      : { type: 'def_low_level', facts: { amount: level, def_level: LOW * 100 } }),
  };
}
