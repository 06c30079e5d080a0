/*
 * Pins down the arithmetic behind the overview: averages, rankings and the periods of the scores.
 * The functions are called directly with small rows, and the configs' strategies are run by hand,
 * without a widget.
 */
import { getScoreWindows } from './periods';
import { getAvgAndAboveValues, getMileageVehiclesConfig } from './queries/performance';

// Text counts as a number, so 30 and '6' average 18, while 0, null and undefined don't enter. An
// unreadable text makes the average NaN, and no mileage is above that.
test.each([
  [[], 0, 0],
  [[10, 20, 30], 20, 1],
  [[10, 10], 10, 0],
  [[30, null, '6', 0, undefined], 18, 1],
  [[30, 'fast'], Number.NaN, 0],
])('the mileages %j average %d, with %d above that', (mileages, averageMileage, aboveAverageCount) => {
  expect(getAvgAndAboveValues(mileages.map((mileage) => ({ mileage })))).toEqual({
    averageMileage,
    aboveAverageCount,
  });
});

test('of litres an hour less is better, and a machine without a figure is not the best', () => {
  const rows = [{ mileage: 6 }, { mileage: 12 }, { mileage: 15 }, { mileage: null }];
  // 33 / 3 is 11, and 6 alone is below it.
  expect(getAvgAndAboveValues(rows, 'fuelRate')).toEqual({ averageMileage: 11, aboveAverageCount: 1 });
});

test.each([
  [true, ['b', 'e', 'a', 'd', 'f']],
  [false, ['c', 'f', 'd', 'a', 'e']],
])('electric vehicles are ranked once their efficiency is worked out (best: %s)', (bestMileage, tags) => {
  // Divided by the distance of 10 these become 1.3, 1.0, 1.8 and so on. Lowest is best, so c drops
  // out as sixth of the best and b as sixth of the least; g has 0 and is in neither list.
  const output = Object.entries({ a: 13, b: 10, c: 18, d: 14, e: 11, f: 15, g: 0 }).map(
    ([tag, fuel_used]) => ({ tag, fuel_used, distance: 10 }),
  );
  const { query, dataProcessStrategy } = getMileageVehiclesConfig('7', {
    bestMileage,
    measure: 'energy',
    complete: (row) => ({ ...row, mileage: Number(row.fuel_used) / Number(row.distance) }),
  });
  expect(dataProcessStrategy?.({ output })?.output?.map(({ tag }) => tag)).toEqual(tags);
  // The five are among all that were driven.
  expect(query).not.toHaveProperty('limit');
});

test('the lists leave out vehicles without a mileage or a plate', () => {
  const output = [
    { tag: 'a', mileage: 0 },
    { tag: 'b', mileage: null },
    { tag: '', mileage: 3 },
    { tag: 'd', mileage: 2 },
  ];
  expect(getMileageVehiclesConfig('7').dataProcessStrategy?.({ output })?.output).toEqual([output[3]]);
});

test("the scores' periods on the last day of March, a Tuesday", () => {
  const windows = getScoreWindows(new Date(2026, 2, 31, 15).getTime());
  // endTime is the last millisecond of its day, so one more gives the midnight after it.
  expect(windows.map(({ startTime, endTime }) => [new Date(startTime), new Date(endTime + 1)])).toEqual([
    [new Date(2026, 2, 24), new Date(2026, 3, 1)],
    [new Date(2026, 2, 22), new Date(2026, 2, 29)],
    [new Date(2026, 1, 1), new Date(2026, 2, 1)],
  ]);
});
