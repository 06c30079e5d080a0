import type { Gauges } from './gauges';
import { type Position, positionAlong } from './roads';
import { type Segment, TRAITS } from './segments';
import { timelineBetween } from './timeline';
import type { Vehicle } from './vehicles';

/** What the tracking device of a vehicle tells at one moment. */
export interface Report extends Position, Gauges {
  time: number;
  /** Kilometres an hour. */
  speed: number;
  hasFix: boolean;
  runsEngine: boolean;
  /** Volts of the vehicle's own battery. */
  voltage: number;
}

/** How traffic makes a drive slower and faster by turns: by how much, and minutes from one time to the next. */
const WAVES = [
  { size: 0.15, minutes: 9 },
  { size: 0.08, minutes: 2.3 },
];

/** How much of a drive's way lies behind after a share of its time, and how fast it goes there against its average. */
function progressAt(share: number, duration: number): { way: number; pace: number } {
  let way = share;
  let pace = 1;
  for (const { size, minutes } of WAVES) {
    // Whole waves only: then the drive ends on time.
    const turns = 2 * Math.PI * Math.round(duration / 60_000 / minutes);
    if (turns === 0) continue;
    way += (size * (1 - Math.cos(turns * share))) / turns;
    pace += size * Math.sin(turns * share);
  }
  return { way, pace };
}

const between = (from: number, to: number, share: number): number => from + (to - from) * share;

export function reportAt(
  { activity, start, end, road, fromKm, toKm, isReturning, before, after, signal }: Segment,
  time: number,
): Report {
  const share = (time - start) / (end - start);
  const { way, pace } = fromKm === toKm ? { way: share, pace: 0 } : progressAt(share, end - start);
  const { lat, lng, heading } = positionAlong(road, between(fromKm, toKm, way));
  return {
    time,
    lat,
    lng,
    heading: isReturning ? (heading + 180) % 360 : heading,
    speed: (pace * Math.abs(toKm - fromKm)) / ((end - start) / 3_600_000),
    odometer: between(before.odometer, after.odometer, way),
    engineHours: between(before.engineHours, after.engineHours, share),
    fuel: between(before.fuel, after.fuel, share),
    adblue: between(before.adblue, after.adblue, share),
    hasFix: signal !== 'noFix',
    runsEngine: TRAITS[activity].runsEngine,
    voltage: TRAITS[activity].runsEngine ? 27.8 : 25.2,
  };
}

const intervalIn = ({ activity }: Segment): number => TRAITS[activity].reportsEvery * 1000;

/** The last report of a segment up to a moment. */
export function lastReportIn(segment: Segment, time: number): Report {
  const interval = intervalIn(segment);
  const elapsed = Math.min(time, segment.end - 1) - segment.start;
  return reportAt(segment, segment.start + Math.floor(elapsed / interval) * interval);
}

/** The reports of a segment from one moment up to, but not including, another. */
function* reportsIn(segment: Segment, from = segment.start, to = segment.end): Generator<Report> {
  const interval = intervalIn(segment);
  const skipped = Math.max(0, Math.ceil((from - segment.start) / interval));
  const end = Math.min(to, segment.end);
  for (let time = segment.start + skipped * interval; time < end; time += interval) {
    yield reportAt(segment, time);
  }
}

/** Everything that arrived from a vehicle from one moment up to, but not including, another. */
export function reportsBetween(vehicle: Vehicle, from: number, to: number): Report[] {
  const reports: Report[] = [];
  for (const segment of timelineBetween(vehicle, from, to)) {
    if (segment.signal !== 'lost') reports.push(...reportsIn(segment, from, to));
  }
  return reports;
}

export const topSpeedIn = (segment: Segment): number =>
  Math.max(...Array.from(reportsIn(segment), ({ speed }) => speed));
