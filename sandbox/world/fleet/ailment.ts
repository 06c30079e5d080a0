import { type AlgorithmKey, checksOf } from './data/healthChecks';
import type { Model } from './data/models';

/** What is the matter with a vehicle: one check always finds it, and no other check finds anything as bad. */
export interface Ailment {
  check: AlgorithmKey;
  /** 1 minor, 2 major, 3 critical. */
  severity: 1 | 2 | 3;
}

/** One vehicle in so many ails. */
const EVERY = 5;
const FIRST = 2;

/** Those of sixty vehicles. */
const AILMENTS: Ailment[] = [
  { check: 'dpf', severity: 2 },
  { check: 'bat', severity: 1 },
  { check: 'ect', severity: 3 },
  { check: 'frp', severity: 2 },
  { check: 'dpf', severity: 1 },
  { check: 'aid', severity: 2 },
  { check: 'ect', severity: 1 },
  { check: 'aid', severity: 1 },
  { check: 'frp', severity: 3 },
  { check: 'bat', severity: 2 },
  { check: 'frp', severity: 1 },
  { check: 'ect', severity: 2 },
];

/** It goes by a vehicle's place in its fleet, so that sixty vehicles show every kind of finding under any seed. */
export function ailmentOf({ spec }: Model, index: number): Ailment | undefined {
  const ailment = index % EVERY === FIRST ? AILMENTS[Math.floor(index / EVERY) % AILMENTS.length] : undefined;
  if (!ailment || checksOf(spec).some(({ key }) => key === ailment.check)) return ailment;
  // It lacks that part, but every vehicle has a battery.
  return { ...ailment, check: 'bat' };
}
