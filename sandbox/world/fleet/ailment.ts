import { type AlgorithmKey, checksOf } from './data/healthChecks';
import type { Model } from './data/models';

/** What is the matter with a vehicle: one check always finds it, and nothing else about the vehicle is worse. */
export interface Ailment {
  check: AlgorithmKey;
  /** 1 minor, 2 major, 3 critical. */
  severity: 1 | 2 | 3;
}

/** One vehicle in so many ails. */
const EVERY = 5;
const FIRST = 2;

/** Those of sixty vehicles. */
const SEVERITIES: Ailment['severity'][] = [2, 1, 3, 2, 1, 2, 1, 1, 3, 2, 1, 2];

/** It goes by a vehicle's place in its fleet, so that sixty vehicles show every kind of finding under any seed. */
export function ailmentOf({ spec }: Model, index: number): Ailment | undefined {
  if (index % EVERY !== FIRST) return undefined;
  const turn = Math.floor(index / EVERY);
  const checks = checksOf(spec);
  const check = checks[turn % checks.length]?.key;
  const severity = SEVERITIES[turn % SEVERITIES.length];
  return check && severity && { check, severity };
}
