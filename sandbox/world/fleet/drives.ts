import type { Facts } from './alertRules';
import { HOUR, localHour } from './calendar';
import { reportAt } from './reports';
import { addressOf } from './roads';
import type { Segment } from './segments';
import type { Vehicle } from './vehicles';

/** Segments in a row in which a vehicle never stands. */
interface Drive {
  first: Segment;
  last: Segment;
}

function drivesIn(timeline: readonly Segment[]): Drive[] {
  const drives: Drive[] = [];
  for (const segment of timeline) {
    if (segment.fromKm === segment.toKm || segment.signal === 'lost') continue;
    const current = drives.at(-1);
    if (current?.last.end === segment.start) current.last = segment;
    else drives.push({ first: segment, last: segment });
  }
  return drives;
}

interface DriveRule {
  type: string;
  /** It is told once the drive has lasted so long. */
  hours: number;
  /** What the type's table calls the kilometres. */
  distance: string;
  /** It counts only if it begins before this local hour. */
  beginsBefore?: number;
}

const RULES: DriveRule[] = [
  { type: 'unscheduled_driving', hours: 1, distance: 'total_km_travelled', beginsBefore: 4 },
  { type: 'continuous_driving', hours: 3, distance: 'distance_covered' },
];

function factsOf({ first, last }: Drive, { distance }: DriveRule): Facts {
  return {
    duration: last.end - first.start,
    [distance]: last.after.odometer - first.before.odometer,
    total_stoppage_time: 0,
    start_time: first.start,
    end_address: addressOf(reportAt(last, last.end)),
    is_going_on: false,
  };
}

/** The drives of a day that took too long, or began when the vehicles of most owners should stand. */
export function* notableDrives({ timeZone }: Vehicle, timeline: readonly Segment[]) {
  for (const drive of drivesIn(timeline)) {
    const { first, last } = drive;
    for (const rule of RULES) {
      const toldAt = first.start + rule.hours * HOUR;
      if (last.end <= toldAt) continue;
      if (rule.beginsBefore && localHour(timeZone, first.start) >= rule.beginsBefore) continue;
      yield { type: rule.type, first, end: last.end, toldAt, facts: factsOf(drive, rule) };
    }
  }
}
