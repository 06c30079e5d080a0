/*
 * Checks which series the chart draws for contexts and forecasts of different ages, then the
 * colours, band and axis made from them, and the name of a screenshot. Times are minutes around a
 * fixed `NOW`, so the results don't depend on the clock.
 */
import { getBctGraphData } from './getBctGraphData';
import { readBatteryTemperature } from './readBatteryTemperature';
import { getScreenshotName } from './texts';

const NOW = 1e12;
const MINUTE = 60_000;
const t = (key: string) => key;

/**
 * `x2` holds two times at most, so a `y2` of three makes lists of unequal length.
 */
const read = (contextAge: number, forecastLead: number, y = [1], y2 = [3]) =>
  readBatteryTemperature(
    {
      bct_ctx: {
        algos: { values: { description: { ideal_range: [20, 35] } } },
        graphs: { time: NOW - contextAge * MINUTE, x: y.map(() => NOW), y },
      },
      bct_fcst: {
        graphs: {
          time: NOW + forecastLead * MINUTE,
          x1: [NOW],
          y1: [2],
          x2: [NOW, NOW].slice(0, y2.length),
          y2,
        },
      },
    },
    NOW,
  );

// 1 is the context, 2 the forecast's own past, 3 the forecast.
test.each([
  [30, 50, [2, 3]],
  [30, 30, [1, 3]],
  [30, 31, [2, 3]],
  [30, 10, [1]],
  [10, 40, [1, 3]],
  [10, 39.9, [1]],
  [20.9, 50, [1, 3]],
])('a context of %d minutes ago and a forecast for %d ahead draw %j', (age, lead, series) => {
  // With 30 and 31 the context is over 20 minutes old and the gap is 61, beyond the span of 60, so
  // the forecast brings its own past. With 30 and 30 the gap is exactly 60 and the context stays.
  // Minutes are cut, not rounded: 20.9 still counts as 20, 39.9 only as 39.
  const { past, ahead, forecast } = read(age, lead);
  expect([...past, ...ahead].map(({ temperature }) => temperature)).toEqual(series);
  expect(forecast !== undefined).toBe(series.includes(3));
});

test('points are coloured by their whole degrees, and the band covers the forecast', () => {
  const { lineConfig, band, yAxisValue } = getBctGraphData(read(0, 60, [35.4, 35.5], [20.4, 20.6]), t);
  // Set 1 lies between the two bounds. 35.4 rounds to 35 and is ideal, 35.5 to 36 and is high;
  // 20.4 rounds to 20, which counts as low, and 20.6 to 21.
  expect(lineConfig.dataSets[1]?.values.map(({ color }) => color)).toEqual([
    '#44BBA4',
    '#fb6f64',
    '#2185d0',
    '#44BBA4',
  ]);
  expect(band).toEqual([2, 3]);
  // The upper bound 35 plus 15 degrees of headroom.
  expect(yAxisValue.at(-1)).toBe(50);
});

test('a series with more temperatures than times is left out, and no answer draws an empty chart', () => {
  expect(read(0, 60, [1], [3, 3, 3]).ahead).toEqual([]);
  expect(getBctGraphData(readBatteryTemperature(), t)).toMatchObject({
    xAxisValues: [],
    yAxisValue: [0, 5, 10, 15],
    band: undefined,
  });
});

test('a plate makes no path of a file name', () => {
  expect(getScreenshotName('KA  01/..\\77')).toBe('KA-01-..-77-vehicle-health_battery-temperature-check');
});
