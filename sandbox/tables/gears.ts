/*
 * Defines three tables over the midnight-cut rows of stretchRows: time in each gear, the gear used
 * to set off, and time around the torque band. Each passes its own filter, so a vehicle that
 * doesn't qualify yields no rows.
 */
import { type Column, defineTable } from '../dashboard/table';
import { draw } from '../world/fleet/draw';
import {
  GEAR_ORDINALS,
  hasTorqueBand,
  secondsInBand,
  secondsInGear,
  shiftsByHand,
} from '../world/fleet/gears';
import type { Stretch } from '../world/fleet/stretches';
import { stretchRows } from './stretchRows';

/**
 * 200 seconds in a gear round to 2 blocks, and less than 45 to none.
 */
const SECONDS_A_BLOCK = 90;

export const gearUtilization = defineTable<Stretch>({
  ...stretchRows(shiftsByHand),
  timeColumn: 'time',
  columns: Object.fromEntries(
    GEAR_ORDINALS.flatMap((ordinal, index): [string, Column<Stretch>][] => [
      [`data.${ordinal}_gear_duration`, (stretch, vehicle) => secondsInGear(stretch, vehicle, index + 1)],
      [
        `data.${ordinal}_gear_block_count`,
        (stretch, vehicle) => Math.round(secondsInGear(stretch, vehicle, index + 1) / SECONDS_A_BLOCK),
      ],
    ]),
  ),
});

/** Counts a drive when the number drawn for it lies in this range. */
const setsOutBetween =
  (low: number, high: number): Column<Stretch> =>
  ({ from }, { key }) => {
    // All three columns draw with the same arguments, and their half-open ranges don't overlap, so
    // no drive counts twice.
    const luck = draw(key, 'moves off', Math.floor(from / 1000));
    return luck >= low && luck < high ? 1 : 0;
  };

/**
 * A piece that begins at a midnight cut inside its segment is no new start and is dropped.
 */
export const gearsFromStandstill = defineTable<Stretch>({
  ...stretchRows(
    (stretch, vehicle) => shiftsByHand(stretch, vehicle) && stretch.from === stretch.segment.start,
  ),
  timeColumn: 'time',
  columns: {
    first_gear_count: setsOutBetween(0, 0.6),
    second_gear_count: setsOutBetween(0.6, 0.9),
    third_or_higher_gear_count: setsOutBetween(0.9, 1),
  },
});

export const peakTorque = defineTable<Stretch>({
  ...stretchRows((_, vehicle) => hasTorqueBand(vehicle)),
  timeColumn: 'time',
  columns: {
    below_ptr_duration: secondsInBand('below'),
    between_ptr_duration: secondsInBand('between'),
    above_ptr_duration: secondsInBand('above'),
  },
});
