import { getScoreWindows } from './periods';
import { getAvgAndAboveValues, getMileageVehiclesConfig } from './queries/performance';

test.each([
  [[], 0, 0],
  [[10, 20, 30], 20, 1],
  [[10, 10], 10, 0],
  [[30, null, '6'], 12, 1],
  [[30, 'fast'], Number.NaN, 0],
])('the mileages %j average %d, with %d above that', (mileages, averageMileage, aboveAverageCount) => {
  expect(getAvgAndAboveValues(mileages.map((mileage) => ({ mileage })))).toEqual({
    averageMileage,
    aboveAverageCount,
  });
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
  expect(windows.map(({ startTime, endTime }) => [new Date(startTime), new Date(endTime + 1)])).toEqual([
    [new Date(2026, 2, 24), new Date(2026, 3, 1)],
    [new Date(2026, 2, 22), new Date(2026, 2, 29)],
    [new Date(2026, 1, 1), new Date(2026, 2, 1)],
  ]);
});
