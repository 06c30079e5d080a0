import { BARE_START, compareStart } from './harness/compareStart';
import type { Measurement } from './harness/measurement';

/** The start of a fleet owner, who lands on the vehicles. */
export const measurement: Measurement = {
  vehicles: 60,
  barePage: BARE_START,
  measure: (bench) => compareStart(bench, ['v2/user/getbytoken', 'vehicle/getlist']),
};
