import { DAY, dayAt, daysIn } from './calendar';
import { FAULT_CODES, type FaultCodeInfo } from './data/faultCodes';
import { timelineOf } from './day';
import { draw, drawBetween, drawFrom } from './draw';
import { type Segment, TRAITS } from './segments';
import type { Period } from './stretches';
import type { Vehicle } from './vehicles';

export interface Fault {
  info: FaultCodeInfo;
  raised: number;
  cleared: number;
  /** What the vehicle was doing. */
  segment: Segment;
}

/** A sound vehicle's codes are seldom and gone within hours; an ailing one's come often and stay. */
const SOUND = { chanceADay: 0.03, days: [0.02, 0.2] } as const;
const AILING = { chanceADay: 0.15, days: [1, 14] } as const;

/** Days for which a fault code that is no longer live stays stored. */
const STORED_FOR = 30;

/** Controllers tell about the engine on the first drive of a day, if the device hears them. */
export const firstDriveOn = (vehicle: Vehicle, day: number): Segment | undefined =>
  timelineOf(vehicle, day).find(({ activity, signal }) => TRAITS[activity].runsEngine && signal !== 'lost');

export function faultRaisedOn(vehicle: Vehicle, day: number): Fault | undefined {
  const { key, spec, ailment } = vehicle;
  const { chanceADay, days } = ailment ? AILING : SOUND;
  if (draw(key, 'fault', day) > chanceADay) return undefined;
  const segment = firstDriveOn(vehicle, day);
  if (!segment) return undefined;
  const codes = FAULT_CODES.filter(
    ({ fuels, protocol = 'SAE J1939', info }) =>
      fuels.includes(spec.fuel.type) &&
      protocol === spec.dtc_protocol &&
      info.severity_level <= (ailment?.severity ?? 2),
  );
  const raised = Math.round(drawBetween([segment.start, segment.end], key, 'raised', day));
  return {
    info: drawFrom(codes, key, 'fault code', day).info,
    raised,
    cleared: raised + Math.round(drawBetween(days, key, 'cleared', day) * DAY),
    segment,
  };
}

/** The fault codes that a vehicle holds at a moment, live and stored, newest first. */
export function faultsAt(vehicle: Vehicle, time: number): Fault[] {
  const today = dayAt(vehicle, time);
  const faults: Fault[] = [];
  for (let day = today; day > today - STORED_FOR; day -= 1) {
    const fault = faultRaisedOn(vehicle, day);
    if (!fault || fault.raised > time) continue;
    // A controller holds a code once: as it was last raised, and for as long as its longest occurrence lasts.
    const held = faults.find(({ info }) => info === fault.info);
    if (held) held.cleared = Math.max(held.cleared, fault.cleared);
    else faults.push(fault);
  }
  return faults;
}

/** Oldest first. */
export const faultsRaisedIn = (vehicle: Vehicle, period: Period): Fault[] =>
  daysIn(vehicle, period)
    .flatMap((day) => faultRaisedOn(vehicle, day) ?? [])
    .filter(({ raised }) => raised >= period.from && raised < period.to);

/** A fault code at a moment, in the form in which a vehicle's record lists it. */
export const faultRecordOf = ({ info, raised, cleared }: Fault, time: number) => ({
  code: info.code,
  fmi: info.fmi,
  mid: info.dtc_mid,
  is_sid: info.tags?.includes('sid') ?? false,
  status: time < cleared ? 1 : 0,
  t: raised,
});
