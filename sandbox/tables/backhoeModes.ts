/*
 * Defines a table of work stretches, cut at midnight, for vehicles that have work modes, with a
 * duration and a fuel column for every mode beside the totals.
 */
import { type Column, defineTable } from '../dashboard/table';
import { hasWorkModes } from '../world/fleet/circumstances';
import type { Stretch } from '../world/fleet/stretches';
import { WORK_MODES } from '../world/fleet/workModes';
import { millisecondsOf, stretchRows } from './stretchRows';

/**
 * A mode named x gives data.mode_x_dur and data.mode_x_fc.
 */
const modeColumns = WORK_MODES.flatMap(({ name, millisecondsIn, fuelIn }): [string, Column<Stretch>][] => [
  [`data.mode_${name}_dur`, millisecondsIn],
  [`data.mode_${name}_fc`, fuelIn],
]);

export const backhoeModes = defineTable<Stretch>({
  ...stretchRows((_, vehicle) => hasWorkModes(vehicle)),
  timeColumn: 'time',
  columns: {
    'data.total_dur': millisecondsOf,
    'data.total_fc': ({ used }) => used,
    ...Object.fromEntries(modeColumns),
  },
});
