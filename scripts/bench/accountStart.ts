import { BARE_START, compareStart } from './harness/compareStart';
import type { Measurement } from './harness/measurement';

/** The start of a parent user, who lands on the accounts. */
export const measurement: Measurement = {
  vehicles: 60,
  username: 'leela@deccanfreight.example',
  barePage: BARE_START,
  measure: (bench) => compareStart(bench, ['v2/user/getbytoken', 'account/listV2']),
};
