import { NO_ACCOUNT } from '@/core/units/accountUnits';
import { createVehicleFuel } from '@/core/units/vehicleFuel';
import { formatterFor, unitsFor } from './accountFixtures';
import { getHubToHubReportAverageSpeed } from './averageSpeed';
import { getModeChartData } from './modeFigures';
import { getNotifiedDay } from './notifiedDay';
import { getOdometerCells } from './odometerTexts';
import { getMinMaxFromTags } from './peakTorqueRange';
import { getRunningTime, showAverageSpeed, toElectricTotals } from './totals';
import { getTripRoute } from './tripRoute';

const HOUR = 3_600_000;

test.each([
  [1.5, 3 * 3600, '1hr 30min'],
  [0, 45, '45s'],
  [null, 0, '--'],
])('%s engine hours beside %s seconds of trips are a running time of %s', (hours, seconds, text) => {
  expect(getRunningTime(hours, seconds)).toBe(text);
});

test('a speed needs both a distance and a time', () => {
  const { getSpeed } = formatterFor();
  expect(showAverageSpeed(120, 7200, getSpeed)).toBe('60 km/h');
  expect(showAverageSpeed(120, 0, getSpeed)).toBe('--');
});

test.each([
  [{}, 6.1, '6.1 L/hr'],
  [{ isImperial: true }, 1.61, '1.61 gal/hr'],
])("a mode's bar is as high as its marker says, with %j", (facts, height, marker) => {
  const { getMileage } = createVehicleFuel({ ...NO_ACCOUNT, isCeAccount: true, ...facts }, 'liquid');
  const { barData } = getModeChartData({ idle_lph: 6.1 }, getMileage, unitsFor(facts).Fuel);
  expect(barData.dataSets[0]?.values).toEqual([{ x: 1, y: expect.closeTo(height), marker }]);
});

test.each([
  [300, 15],
  [undefined, Number.NaN],
])('5 percent of a battery of %s kWh are %s kWh', (capacity, kwh) => {
  const row = { distance: 50, calibrated_kwh_consumed: 10, fuel_consumed_on_idle: 5 };
  expect(toElectricTotals(row, capacity, (km, used) => Number(used) / Number(km))).toMatchObject({
    mileage: 0.2,
    fuel_consumed: 10,
    fuel_consumed_on_idle: kwh,
  });
});

describe('a trip between hubs', () => {
  const trip = {
    start_hub: 'pune',
    end_hub: 'mumbai',
    start_time: HOUR,
    end_time: 3 * HOUR,
    distance: 100_000,
    device_distance: 120_000,
  };

  test.each([
    ["the back end's own", { avg_speed: 42.5 }, 43],
    ['by the distance between the hubs', { avg_speed: 0 }, 50],
    ["by the device's distance when it ends where it began", { end_hub: 'pune' }, 60],
    ['0 without an end', { end_time: undefined }, 0],
    ['0 without a distance', { distance: undefined }, 0],
  ])('has as its speed %s', (_, fields, speed) => {
    expect(getHubToHubReportAverageSpeed({ ...trip, ...fields })).toBe(speed);
  });

  const [pune, mumbai] = [
    { latitude: 18.5, longitude: 73.8 },
    { latitude: 19, longitude: 72.9 },
  ];
  const ends = { start: { lat: 0, lng: 73 }, end: { lat: 19, lng: 72.9 } };
  const mapped = { start_geo_id: 'pune', static_map_data: ends };

  test("begins at its hub's centre when it knows no better, and without a track runs straight", () => {
    expect(getTripRoute(mapped, { pune: { fence_center: pune } })?.polylineCoordinates).toEqual([
      pune,
      mumbai,
    ]);
    expect(getTripRoute(mapped, {})).toBeUndefined();
  });

  test.each([
    ['whole', '_p~iF~ps|U_ulLnnqC_mqNvxq`@', 3],
    ['cut off', '_p~iF~ps|U_ulLnnqC_mqNvx', 2],
  ])('follows its track, %s', (_, polyline, count) => {
    const route = getTripRoute(
      { ...mapped, static_map_data: { ...ends, polyline } },
      { pune: { fence_center: pune } },
    );
    expect(route?.polylineCoordinates).toEqual(
      [
        { latitude: 38.5, longitude: -120.2 },
        { latitude: 40.7, longitude: -120.95 },
        { latitude: 43.252, longitude: -126.453 },
      ].slice(0, count),
    );
  });
});

test.each([
  ['engine_hours', 12.344, 20, false, ['12.34 H', '20 H', '7.66 H']],
  ['engine_hours', 1.005, undefined, false, ['1.01 H', '--', '--']],
  ['engine_hours', null, 5426, false, ['--', '5,426 H', '--']],
  ['odo', 0.46, 0.96, false, ['0.5 km', '1 km', '0.5 km']],
  ['odo', 0, 1234567, false, ['0 km', '12,34,567 km', '--']],
  ['odo', 300, 200, false, ['300 km', '200 km', '100 km']],
  ['odo', 160.9344, 321.8688, true, ['100 mi', '200 mi', '100 mi']],
] as const)('%s from %s to %s, imperial: %s', (type, start, end, isImperial, texts) => {
  const reading = (value?: number | null) => ({ odo_km: value, engine_hours: value });
  const row = { report: { start: reading(start), end: reading(end) } };
  expect(getOdometerCells(row, type, unitsFor({ isImperial }).Distance).map(([, text]) => text)).toEqual(
    texts,
  );
});

test('a notification opens its whole day, and only a notification with a real instant', () => {
  const startTime = new Date(2026, 11, 10, 15, 40).getTime();
  expect(getNotifiedDay({ fromNotification: true, startTime })).toEqual({
    startTime: new Date(2026, 11, 10).getTime(),
    endTime: new Date(2026, 11, 11).getTime() - 1,
    timeString: '10-Dec-2026',
  });
  expect(getNotifiedDay({ startTime })).toBeUndefined();
  expect(getNotifiedDay({ fromNotification: true, startTime: 'soon' })).toBeUndefined();
});

test("a tag names a vehicle's own range of peak torque", () => {
  expect(getMinMaxFromTags(['bs6', 'ptr_custom_range_1200_1600'])).toEqual(['1200', '1600']);
  expect(getMinMaxFromTags(['bs6'])).toBeNull();
});
