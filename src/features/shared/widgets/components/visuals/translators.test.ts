/*
 * Runs the widget translators on small hand-made results and compares what they return. Most cases
 * build their input with `grouped`, which turns arrays into records and groups by every column
 * except the last; cases that need other names or groupings write the result out. The translators
 * are called directly, so no component is rendered and no request is made.
 */
import { createConverters } from '@/core/units/converters';
import { defaultConfig } from '@/core/units/tables';
import type { WidgetResult } from '@/features/shared/widgets/types';
import { formatNumber } from './formatNumber';
import { getWidgetLikeData } from './getWidgetLikeData';
import { translateDataForBar, translateDataForComposed } from './translateDataForCharts';
import { translateDataForList } from './translateDataForList';
import { translateDataForPie } from './translateDataForPie';
import { translateDataForStat } from './translateDataForStat';
import { translateDataForTable } from './translateDataForTable';

/** All columns but the last are grouped by. */
const grouped = (fields: string[], rows: unknown[][]): WidgetResult => ({
  fields,
  group_by: fields.slice(0, -1),
  output: rows.map((row) => Object.fromEntries(fields.map((field, index) => [field, row[index]]))),
});

const units = createConverters(defaultConfig);

// `toEqual` holds NaN equal to itself, which lets the last case expect it.
test.each([
  [0, {}, null],
  ['0', {}, 0],
  ['12.5', {}, 13],
  ['-2.5', {}, -2],
  ['12.5', { dontRound: true }, 12.5],
  ['0x10', {}, Number.NaN],
])('the figure of %j with %j is %d', (cell, chartProps, value) => {
  expect(translateDataForStat(grouped(['n'], [[cell]]), {}, undefined, units, chartProps)).toEqual({ value });
});

test('a figure is found under the name of its aggregate, and converted', () => {
  const inMiles = createConverters({ ...defaultConfig, distance: { unit: { name: 'mi', symbol: 'mi' } } });
  // The field is called "trip.km" but the row holds "sum-trip.km", so the value is found only if
  // the key is built from the select. 161 km are about 100.04 miles, so the expected 100 is a
  // rounded result.
  const data = { fields: ['trip.km'], output: [{ 'sum-trip.km': 161 }] };
  expect(translateDataForStat(data, { select: { 'trip.km': { sum: true } } }, 'distance', inMiles)).toEqual({
    value: 100,
  });
});

// In the first case the second "idle" must also stay out of the total: with it the total would be
// 105 and no share 20%. In the third, 0.15 of 7.5 is 2%, whereas the rounded amounts 0 and 7 would
// give 0% and 100%. The last one guards the division by a total of 0.
test.each([
  [
    'a repeated label is skipped',
    [
      ['idle', 20],
      ['idle', 5],
      ['transit', '80'],
    ],
    ['Idle 20%', 'Transit 80%'],
  ],
  [
    'null is 0, a word no slice',
    [
      ['a', null],
      ['b', 'many'],
      ['c', undefined],
      ['d', 1],
    ],
    ['A 0%', 'D 100%'],
  ],
  [
    'shares are of the exact total',
    [
      ['a', 0.15],
      ['b', 7.35],
    ],
    ['A 2%', 'B 98%'],
  ],
  ['nothing has no share', [['a', 0]], ['A 0%']],
])('in a pie %s', (_, rows, labels) => {
  expect(
    translateDataForPie(grouped(['label', 'n'], rows), {}, { percentOnLegend: true }).data[0]?.labels,
  ).toEqual(labels);
});

test('two groupings give a pie for each value of the first, with shares of its own', () => {
  const data = grouped(
    ['day', 'label', 'n'],
    [
      ['mon', 'inside_peak_torque_range', 34],
      ['tue', null, 1],
      ['tue', null, 3],
    ],
  );
  // Each pie has its own total: Tuesday's 1 and 3 are shares of 4, not of all 38.
  const [monday, tuesday] = translateDataForPie(
    data,
    {},
    { percentEnabled: true, percentOnLegend: true },
  ).data;
  // The marker shows the amount 34 with a sign, while the label shows the share, 100%. The break
  // comes after the fourth word.
  expect(monday).toMatchObject({
    key: 'mon',
    labels: ['Inside Peak Torque Range 100%'],
    slices: [{ marker: 'Inside Peak Torque Range:\n34%' }],
  });
  // Both rows without a label are kept, and their labels are just the percentage with its leading
  // space.
  expect(tuesday?.labels).toEqual([' 25%', ' 75%']);
});

test('a table with two groupings is a pivot', () => {
  // The rows of "a" are not next to each other, so grouping has to gather them. "b" has no Monday,
  // which leaves undefined in its first cell.
  const data = grouped(
    ['vehicle', 'day', 'n'],
    [
      ['a', 'mon', 3],
      ['b', 'tue', 5],
      ['a', 'tue', 4],
    ],
  );
  expect(translateDataForTable(data, {})).toEqual({
    columns: ['Mon', 'Tue'],
    data: [
      { title: 'A', cells: [3, 4] },
      { title: 'B', cells: [undefined, 5] },
    ],
  });
});

test('a grouped table has whole numbers first, and of each group the first row', () => {
  const data = {
    ...grouped(
      ['id', 'n'],
      [
        ['b', 1],
        [10, 2],
        [9, 3],
        ['b', 4],
      ],
    ),
    group_by: ['vehicle.id'],
  };
  // The grouping names the column by its path and the rows by its alias; `as` in the select links
  // the two.
  const table = translateDataForTable(data, { select: { 'vehicle.id': { value: true, as: 'id' } } });
  // The order is the one JavaScript gives to the keys of an object: whole numbers ascending, then
  // texts as they came. The second "b" row, with 4, is not shown.
  expect(table.data.map(({ title, cells }) => [title, ...cells])).toEqual([
    ['9', 3],
    ['10', 2],
    ['B', 1],
  ]);
});

test('a list is sorted on a copy, with missing values last', () => {
  const data = grouped(['t'], [[30], [1], [null], [4]]);
  // Compared as text, 30 would come before 4.
  expect(translateDataForList(data, 't').data.map(({ t }) => t)).toEqual([1, 4, 30, null]);
  // The first row of the input is still 30, so the result's own array was not reordered.
  expect(data.output?.[0]).toEqual({ t: 30 });
});

test('days become bars in time order, of the first value alone', () => {
  const days = ['2026-03-02T00:00:00Z', '2026-03-01T00:00:00Z'];
  // The later day comes first and has level 0, the earlier one level 1, so the expected y values 1
  // and 0 prove the sorting.
  const output = days.map((time, level) => ({ level, account_id: '600000000000000110', time }));
  const { data, chartProps } = translateDataForBar({
    fields: ['level', 'account_id', 'time'],
    group_by: ['time'],
    output,
  });
  expect(chartProps.xAxis).toBe('day');
  // Months count from 0 in `Date.UTC`, so 2 is March. `toMatchObject` also compares the length of
  // arrays: a second data set for account_id would fail here.
  expect(data?.dataSets).toMatchObject([{ values: [{ x: Date.UTC(2026, 2, 1), y: 1 }, { y: 0 }] }]);
  const marker = data?.dataSets[0]?.values[0]?.marker;
  expect(typeof marker === 'function' && marker()).toMatch(/^\d+ \w+ 2026\nLevel: 1$/);
});

test('a series leaves out missing readings and words its own markers', () => {
  // The points come back by x, 110 before 120, and the one at 130 is dropped for its null. The
  // formatter gets the point's values and the row. With no bar series, barData is undefined.
  const { lineData, barData } = translateDataForComposed(
    grouped(
      ['x', 'y'],
      [
        [120, 80],
        [130, null],
        [110, '90'],
      ],
    ),
    {},
    {
      series: [{ dataKey: 'y', tooltipFormat: ({ y }, row) => `${y}% at ${row.x} km` }],
    },
  );
  const markers = lineData?.dataSets[0]?.values.map(({ marker }) =>
    typeof marker === 'function' ? marker() : marker,
  );
  expect([markers, barData]).toEqual([['90% at 110 km', '80% at 120 km'], undefined]);
});

test('rows of the store are renamed, and a value without a name is "lost"', () => {
  const row = { end_soc: 80, place: { name: 'Pune' } };
  const dataValues = [{ key: 'end_soc', as: 'y' }, { key: 'place.name' }];
  expect(getWidgetLikeData([row], { dataValues, getFullData: true })).toEqual([
    { y: 80, lost: 'Pune', fullData: row },
  ]);
});

// 999,950 is 999.95 thousand, which rounds up to the next unit and must not read "1000K". The
// grouping in 1,23,456.79 is the Indian one. 0.07 * 100 is slightly more than 7 in floating point,
// so the percentage has to be rounded.
test.each([
  [999_950, '~s', '1M'],
  [-1250.4, '~s', '-1.3K'],
  [80, '~s', '80'],
  [123_456.789, ',.2f', '1,23,456.79'],
  [0.07, '%', '7%'],
])('%d as "%s" reads %s', (value, specifier, text) => expect(formatNumber(value, specifier)).toBe(text));
