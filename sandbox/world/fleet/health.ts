import { dayAt, daysSinceRest } from './calendar';
import { checksOf, type HealthCheck } from './data/healthChecks';
import { drawFrom } from './draw';
import { firstDriveOn } from './faults';
import type { Segment } from './segments';
import type { Vehicle } from './vehicles';

/** 0 good, 1 minor, 2 major, 3 critical. */
export type Severity = 0 | 1 | 2 | 3;

export interface Finding {
  check: HealthCheck;
  severity: Severity;
  /** Each check has a moment of its own, by which its result is found again. */
  time: number;
}

export interface CheckUp {
  /** When the last check was over. */
  time: number;
  findings: Finding[];
  /** What the vehicle was doing. */
  segment: Segment;
}

/** Milliseconds that one check takes. */
const CHECKING = 1000;
const WEEK = 7;
/** Weeks after which the health of a vehicle may change. */
const SPELL = 3;

/** What a check finds in an ailing vehicle beside its ailment, by the luck of the spell. */
const SIDE_FINDINGS: Severity[] = [0, 0, 0, 0, 0, 0, 0, 1, 1, 2];

function severityOf({ ailment, key }: Vehicle, check: HealthCheck, spell: number): Severity {
  if (!ailment) return 0;
  if (ailment.check === check.key) return ailment.severity;
  return drawFrom(
    SIDE_FINDINGS.filter((severity) => severity < ailment.severity),
    key,
    check.key,
    spell,
  );
}

/** The health algorithms run once a week, half-way between two days of rest. */
export function checkUpOn(vehicle: Vehicle, day: number): CheckUp | undefined {
  const { restsOn, spec } = vehicle;
  const segment = daysSinceRest(vehicle, day) === 3 ? firstDriveOn(vehicle, day) : undefined;
  if (!segment) return undefined;
  const spell = Math.floor((day - restsOn) / WEEK / SPELL);
  const findings = checksOf(spec).map((check, place, checks) => ({
    check,
    severity: severityOf(vehicle, check, spell),
    time: segment.end - (checks.length - 1 - place) * CHECKING,
  }));
  return { time: segment.end, findings, segment };
}

/** The latest check-up of a vehicle at a moment, if there was one within three weeks. */
export function checkUpAt(vehicle: Vehicle, time: number): CheckUp | undefined {
  const today = dayAt(vehicle, time);
  for (let day = today; day > today - 3 * WEEK; day -= 1) {
    const checkUp = checkUpOn(vehicle, day);
    if (checkUp && checkUp.time <= time) return checkUp;
  }
  return undefined;
}
