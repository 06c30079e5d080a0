import { dayAt, daysSinceRest } from './calendar';
import { HEALTH_CHECKS, type HealthCheck } from './data/healthChecks';
import { draw } from './draw';
import { firstDriveOn } from './faults';
import type { Segment } from './segments';
import type { Vehicle } from './vehicles';

/** 0 good, 1 minor, 2 major, 3 critical. */
export type Severity = 0 | 1 | 2 | 3;

export interface Finding {
  check: HealthCheck;
  severity: Severity;
}

export interface CheckUp {
  time: number;
  findings: Finding[];
  /** What the vehicle was doing. */
  segment: Segment;
}

const WEEK = 7;
/** Weeks after which the health of a vehicle may change. */
const SPELL = 3;

function severityOf(luck: number): Severity {
  if (luck < 0.84) return 0;
  if (luck < 0.92) return 1;
  return luck < 0.97 ? 2 : 3;
}

/** The health algorithms run once a week, half-way between two days of rest. */
export function checkUpOn(vehicle: Vehicle, day: number): CheckUp | undefined {
  const { key, restsOn, spec } = vehicle;
  const segment = daysSinceRest(vehicle, day) === 3 ? firstDriveOn(vehicle, day) : undefined;
  if (!segment) return undefined;
  const spell = Math.floor((day - restsOn) / WEEK / SPELL);
  const findings = HEALTH_CHECKS.filter(({ fuels }) => fuels.includes(spec.fuel.type)).map((check) => ({
    check,
    severity: severityOf(draw(key, check.key, spell)),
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
