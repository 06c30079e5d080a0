/*
 * Feeds small rows through the share builders and checks which slices come out, in what order and
 * against which total. The asPie wrapper is covered as well, with a row and with none.
 */
import { createI18n } from '@/i18n/createI18n';
import english from '@/i18n/tables/en';
import {
  asPie,
  getGearShares,
  getModeShares,
  getPeakTorqueShares,
  getStandstillShares,
  type Share,
} from './pieShares';

const { t } = createI18n(english, async () => undefined);

/**
 * Joins label and value without rounding, so the sums in the rows are chosen to give whole
 * percents.
 */
const read = (shares: Share[] = []) => shares.map(({ label, value }) => `${label} ${value}`);

// The durations add up to 400, so 100 and 300 give 25 and 75. The count of 9 drops out by its
// column name, '0' and null by being 0 as numbers.
test('a gear that was never used gets no slice, and counts are no durations', () => {
  const row = {
    first_gear_block_count: 9,
    first_gear_duration: '100',
    second_gear_duration: '0',
    third_gear_duration: 300,
    fourth_gear_duration: null,
  };
  expect(read(asPie(getGearShares)({ output: [row] }).output)).toEqual(['first_gear 25', 'third_gear 75']);
});

// The row lists below, between and above, yet the slices follow the order fixed in
// getPeakTorqueShares.
test('the slices of the peak torque come in the order of their colours', () => {
  const row = { below_ptr_duration: 1, between_ptr_duration: 7, above_ptr_duration: 2 };
  expect(read(getPeakTorqueShares(row, t))).toEqual([
    'Inside Peak Torque Range 70',
    'Above Peak Torque Range 20',
    'Below Peak Torque Range 10',
  ]);
});

// 20 and 100 of 200 give 10 and 50. Modes without a column come out as NaN, which the filter
// drops.
test("modes are shares of the machine's total, not of their own sum", () => {
  const row = { total_fc: 200, mode_idle_fc: 20, mode_loader_fc: 100, total_dur: 1, mode_idle_dur: 1 };
  expect(read(getModeShares(row, 'fc').filter(({ value }) => value))).toEqual(['Idle 10', 'Loader 50']);
});

// Zeros divide 0 by 0, and the NaN that results is no finite number. Without a row asPie never
// calls the builder.
test('no row and a row of zeros both leave nothing to draw', () => {
  const row = { first_gear_count: 0, second_gear_count: 0, third_or_higher_gear_count: 0 };
  expect(getStandstillShares(row).filter(({ value }) => Number.isFinite(value))).toEqual([]);
  expect(asPie(getStandstillShares)({}).output).toEqual([]);
});
