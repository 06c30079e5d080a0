import { type Column, defineTable } from '../dashboard/table';
import { draw } from '../world/fleet/draw';
import type { Activity } from '../world/fleet/segments';
import { isUnderWay, type Stretch } from '../world/fleet/stretches';
import type { Vehicle } from '../world/fleet/vehicles';
import { millisecondsOf, stretchRows } from './stretchRows';

const ORDINALS = `first second third fourth fifth sixth seventh eighth ninth tenth eleventh twelfth thirteenth
  fourteenth fifteenth sixteenth seventeenth eighteenth`.split(/\s+/);

const shiftsByHand = (stretch: Stretch, { spec }: Vehicle) =>
  isUnderWay(stretch) && spec.transmission === 'manual';

const TOP_GEAR_KMH = 60;
/** Of a drive's time, by how many gears below the one that suits its speed. */
const SHARES_BELOW = [0.62, 0.23, 0.1, 0.05];

function secondsInGear(stretch: Stretch, { spec }: Vehicle, gear: number): number {
  const speed = stretch.km / stretch.engineHours;
  const cruising = Math.ceil(spec.no_of_gears * Math.min(1, speed / TOP_GEAR_KMH));
  const share = SHARES_BELOW.filter((_, below) => Math.max(1, cruising - below) === gear).reduce(
    (a, b) => a + b,
    0,
  );
  return (share * millisecondsOf(stretch)) / 1000;
}

const SECONDS_A_BLOCK = 90;

export const gearUtilization = defineTable<Stretch>({
  ...stretchRows(shiftsByHand),
  timeColumn: 'time',
  columns: Object.fromEntries(
    ORDINALS.flatMap((ordinal, index): [string, Column<Stretch>][] => [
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
    const luck = draw(key, 'moves off', Math.floor(from / 1000));
    return luck >= low && luck < high ? 1 : 0;
  };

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

type Shares = readonly [below: number, between: number, above: number];

/** Of the engine's time, by its speed against the band of peak torque. */
const BAND_SHARES: Partial<Record<Activity, Shares>> = {
  driving: [0.14, 0.74, 0.12],
  speeding: [0, 0.2, 0.8],
  crawling: [0.7, 0.3, 0],
};
const WITHOUT_LOAD: Shares = [1, 0, 0];

const secondsInBand =
  (band: 0 | 1 | 2): Column<Stretch> =>
  (stretch) =>
    ((BAND_SHARES[stretch.segment.activity] ?? WITHOUT_LOAD)[band] * millisecondsOf(stretch)) / 1000;

export const peakTorque = defineTable<Stretch>({
  ...stretchRows((_, { spec }) => spec.peak_torque_rpm_array !== undefined),
  timeColumn: 'time',
  columns: {
    below_ptr_duration: secondsInBand(0),
    between_ptr_duration: secondsInBand(1),
    above_ptr_duration: secondsInBand(2),
  },
});
