import { openFleet } from './fleet/openFleet';
import { BARE_LIST, compareScrolling } from './harness/compareScrolling';
import type { Measurement } from './harness/measurement';

const VEHICLES = 5000;

/** Scrolling a list that holds the whole of a large fleet. */
export const measurement: Measurement = {
  vehicles: VEHICLES,
  barePage: BARE_LIST,
  measure: (bench) => compareScrolling(bench, () => openFleet(bench, VEHICLES)),
};
