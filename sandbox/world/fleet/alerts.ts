import { type Facts, INCIDENTS, lowLevelIn, SPELLS } from './alertRules';
import { dayAt, HOUR } from './calendar';
import type { FaultCodeInfo } from './data/faultCodes';
import { timelineOf } from './day';
import { draw } from './draw';
import { notableDrives } from './drives';
import { faultRaisedOn } from './faults';
import { crossingsIn } from './fenceCrossings';
import { rounded } from './fixRecord';
import { checkUpOn, type Finding } from './health';
import { reportAt, topSpeedIn } from './reports';
import type { Segment } from './segments';
import { sensorFaultIn } from './tankFacts';
import { backFrom } from './timeline';
import type { Vehicle } from './vehicles';

export interface Alert {
  /** Vehicle, type and time: enough to find the alert again. */
  id: string;
  type: string;
  vehicle: Vehicle;
  /** When it began. */
  time: number;
  /** When it was over; now, while it goes on. */
  end: number;
  /** Most are told when they are over, some while they still go on. */
  toldAt: number;
  lat: number;
  lng: number;
  facts: Facts;
  /** What a "dtc" alert is about. */
  fault?: FaultCodeInfo;
  /** What an "algo_output" alert is about. */
  finding?: Finding;
}

type Details = Partial<Pick<Alert, 'time' | 'end' | 'toldAt' | 'facts' | 'fault' | 'finding'>>;

/** The log asks for rounded figures, an alert's own record doesn't: stored with two decimals, both tell the same. */
const stored = (facts: Facts): Facts =>
  Object.fromEntries(
    Object.entries(facts).map(([name, value]) => [name, typeof value === 'number' ? rounded(value) : value]),
  );

function alertIn(vehicle: Vehicle, segment: Segment, type: string, details: Details = {}): Alert {
  const { time = segment.start, end = time, toldAt = end, ...about } = details;
  const facts = stored(about.facts ?? {});
  const { lat, lng } = reportAt(segment, time);
  return { id: `${vehicle.id}-${type}-${time}`, type, vehicle, time, end, toldAt, lat, lng, ...about, facts };
}

/** What may happen once on a drive: the longer it takes, the likelier. */
function* incidentsIn(vehicle: Vehicle, segment: Segment): Generator<Alert> {
  const { start, end } = segment;
  const chance = vehicle.key ^ Math.floor(start / 1000);
  for (const { type, per100Hours, needsCamera, needsDiesel, fromSpeed = 0, facts } of INCIDENTS) {
    if (needsCamera && !vehicle.hasDashCamera) continue;
    if (needsDiesel && vehicle.spec.fuel.type !== 'diesel') continue;
    if (draw(chance, type) > ((end - start) / HOUR) * (per100Hours / 100)) continue;
    const time = Math.floor(start + (end - start) * draw(chance, type, 1));
    const { speed } = reportAt(segment, time);
    if (speed < fromSpeed) continue;
    yield alertIn(vehicle, segment, type, {
      time,
      facts: facts(speed, time, draw(chance, type, 2), vehicle),
    });
  }
}

function* alertsInSegment(vehicle: Vehicle, segment: Segment): Generator<Alert> {
  const { activity, start, end } = segment;
  const spell = SPELLS[activity];
  const longEnough = start + (spell?.minutes ?? 0) * 60_000;
  if (spell && end >= longEnough && (!spell.fromSpeed || topSpeedIn(segment) >= spell.fromSpeed)) {
    const toldAt = spell.isToldEarly ? longEnough : end;
    yield alertIn(vehicle, segment, spell.type, { end, toldAt, facts: spell.facts(segment, vehicle) });
  }
  for (const crossing of crossingsIn(segment, vehicle.owner.region)) {
    yield alertIn(vehicle, segment, 'geofence', crossing);
  }
  if (activity === 'driving') yield* incidentsIn(vehicle, segment);
  const sensorFault = sensorFaultIn(segment, vehicle);
  if (sensorFault) yield alertIn(vehicle, segment, 'fuel_sensor_open', { facts: sensorFault });

  for (const tank of [vehicle.fuelTank, vehicle.adblueTank]) {
    const low = tank && lowLevelIn(segment, tank, vehicle);
    if (!low) continue;
    const time = Math.floor(start + (end - start) * low.after);
    yield alertIn(vehicle, segment, low.type, { time, facts: low.facts });
  }
}

/** What the vehicle's own controllers and the health algorithms tell. */
function* alertsOfEngine(vehicle: Vehicle, day: number): Generator<Alert> {
  const fault = faultRaisedOn(vehicle, day);
  if (fault) yield alertIn(vehicle, fault.segment, 'dtc', { time: fault.raised, fault: fault.info });

  const [worst] = resultsOfCheckUp(vehicle, day);
  if (worst?.finding?.severity) yield worst;
}

/** The worst first: only that one raises an alert, but each can be shared like one. */
function resultsOfCheckUp(vehicle: Vehicle, day: number): Alert[] {
  const checkUp = checkUpOn(vehicle, day);
  if (!checkUp) return [];
  const { segment, findings, time: toldAt } = checkUp;
  return findings
    .toSorted((one, other) => other.severity - one.severity)
    .map((finding) => alertIn(vehicle, segment, 'algo_output', { time: finding.time, toldAt, finding }));
}

/** All alerts that begin on one of the vehicle's days. */
function* alertsOn(vehicle: Vehicle, day: number): Generator<Alert> {
  const timeline = timelineOf(vehicle, day);
  for (const [index, segment] of timeline.entries()) {
    if (segment.signal !== 'lost') {
      yield* alertsInSegment(vehicle, segment);
      continue;
    }
    const before = timeline[index - 1] ?? backFrom(vehicle, segment.start - 1).next().value;
    if (before.signal !== 'lost') yield alertIn(vehicle, segment, 'dev_disconn');
  }
  for (const { type, first, ...drive } of notableDrives(vehicle, timeline)) {
    yield alertIn(vehicle, first, type, drive);
  }
  yield* alertsOfEngine(vehicle, day);
}

/** What is known of an alert that still goes on. A drive's figures come only with its end. */
function goingOn(alert: Alert, now: number): Alert {
  const facts =
    alert.type === 'stoppage'
      ? { duration: now - alert.time, stoppage_going_on: true }
      : { start_time: alert.time, is_going_on: true };
  return { ...alert, end: now, facts };
}

/** The alerts that began in a period and were told by now, oldest first. */
export function alertsBetween(vehicle: Vehicle, from: number, to: number, now: number): Alert[] {
  const alerts: Alert[] = [];
  const last = dayAt(vehicle, Math.min(to, now));
  for (let day = dayAt(vehicle, from); day <= last; day += 1) {
    for (const alert of alertsOn(vehicle, day)) {
      if (alert.time < from || alert.time >= to || alert.toldAt > now) continue;
      alerts.push(alert.end <= now ? alert : goingOn(alert, now));
    }
  }
  return alerts.sort((one, other) => one.time - other.time);
}

/** The alert of this id, if it was told by now. */
export function findAlert(vehicles: readonly Vehicle[], id: string, now: number): Alert | undefined {
  const [vehicleId, , begun] = id.split('-');
  const vehicle = vehicles.find((candidate) => candidate.id === vehicleId);
  const time = Number(begun);
  if (!vehicle || !Number.isSafeInteger(time)) return undefined;
  const results = resultsOfCheckUp(vehicle, dayAt(vehicle, time)).filter(({ toldAt }) => toldAt <= now);
  return [...alertsBetween(vehicle, time, time + 1, now), ...results].find((alert) => alert.id === id);
}
