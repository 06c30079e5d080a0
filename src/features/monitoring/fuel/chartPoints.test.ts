/*
 * Checks how a tank's samples and events become points of the fuel and AdBlue charts: which ones
 * are left out, their order, their unit and the text of their markers. The helpers build a setting
 * with real converters, and samples and events that share one moment and place, so a test
 * overrides only the fields it is about. The last test covers the list of events instead of a
 * chart.
 */
import { chooseUnits, NO_ACCOUNT } from '@/core/units/accountUnits';
import { createConverters } from '@/core/units/converters';
import { createDisplayFormatter } from '@/core/units/displayFormatter';
import { createVehicleFuel } from '@/core/units/vehicleFuel';
import { getAdBluePoints } from '@/features/monitoring/adblue/adBluePoints';
import { getFuelPoints } from './fuelPoints';
import { listEvents } from './listEvents';
import type { TankEvent } from './types';

/**
 * The translation gives back its key, so the expected texts are the keys as the chart code formats
 * them.
 */
function settingOf({ isImperial = false, countsHours = false, isFuelInKgs = false } = {}) {
  const account = { ...NO_ACCOUNT, isImperial };
  const units = createConverters(chooseUnits(account));
  const formatter = createDisplayFormatter(units, account);
  return { t: (key: string) => key, units, formatter, countsHours, isFuelInKgs };
}

const liquid = createVehicleFuel(NO_ACCOUNT, 'liquid');
/**
 * Built in local time, where month 2 is March; TIME_LINE is the same moment as a marker writes it.
 */
const time = new Date(2026, 2, 9, 8, 30).getTime();
const TIME_LINE = 'Time: 9 Mar 2026, 8:30 am';
const sample = { time, odo: 5000, engine_hours: 12.34, fuel_level: 100 };
const event = (type: string, fields: Partial<TankEvent> = {}): TankEvent => ({
  id: type,
  type,
  timestamp: time,
  odo: 5000,
  amount: 20.2,
  end_level: '100',
  ...fields,
});

// An odo of 5000 plots at x 5. The null and the sample whose time is text give no point, and the
// two at x 5 stay in the order 20, 100.
test('levels are sorted along the way, and those of one standstill keep their order', () => {
  const result = [
    { ...sample, fuel_level: 20 },
    sample,
    null,
    { ...sample, time: '2026-03-09' },
    { ...sample, odo: 1000, fuel_level: 0 },
  ];
  expect(getFuelPoints({ result }, settingOf()).data.map(({ x, y }) => [x, y])).toEqual([
    [1, 0],
    [5, 20],
    [5, 100],
  ]);
});

// 100 litres are 26.4 gallons, but the chart plots 26, so the marker has to say 26.00 as well.
test('with gallons a tooltip tells the level that is plotted', () => {
  const [point] = getFuelPoints({ result: [sample] }, settingOf({ isImperial: true })).data;
  expect([point?.y, point?.marker()]).toEqual([26, `Fuel Level: 26.00 gal\n${TIME_LINE}\nOdometer: 3 mi`]);
});

test.each([
  ['fuel_bhara', false, 'fuel_fillings', 'Fuel Filled:  21 L\n'],
  ['fuel_chori', false, 'fuel_thefts', 'Theft:  21 L\n'],
  ['fuel_chori', true, 'venting', 'Venting:  21 L\n'],
  ['fuel_sensor_open', false, 'level_sensor_malfunction', ''],
] as const)('%s (gas: %s) is a dot of %s', (type, isFuelInKgs, set, firstLine) => {
  // Only one of the three becomes a dot: an amount of 0 or a missing end level keeps an event off
  // the chart.
  const fuel_alerts = [event(type), event(type, { amount: 0 }), event(type, { end_level: null })];
  const points = getFuelPoints({ result: [sample], fuel_alerts }, settingOf({ isFuelInKgs }))[set];
  expect(points.map(({ marker }) => marker())).toEqual([`${firstLine}${TIME_LINE}\nOdometer: 5 km`]);
});

// 344.01 litres are 90.88 gallons, which round up to 91. Rounding the litres first would give 345,
// or 91.14 gallons, and so 92.
test('amounts are rounded up in the unit that is read, not in litres', () => {
  const imperial = settingOf({ isImperial: true });
  const fuel_alerts = [event('fuel_bhara', { amount: 344.01 })];
  const [filling] = getFuelPoints({ result: [sample], fuel_alerts }, imperial).fuel_fillings;
  const [level] = getAdBluePoints(
    { result: { levels: [{ t: time, odo: 5000, l: 25.4 }] } },
    imperial,
    liquid,
  ).data;
  expect([filling?.marker().split('\n')[0], level?.marker().split('\n')[0]]).toEqual([
    'Fuel Filled:  91 gal',
    'adblue level: 7 gal',
  ]);
});

// The first filling has only an odometer reading and can't be placed; the text '13' of the second
// becomes the number 13.
test('construction equipment goes by engine hours, and an event without them stays off the chart', () => {
  const fuel_alerts = [event('fuel_bhara'), event('fuel_bhara', { engine_hours: '13' })];
  const points = getFuelPoints({ result: [sample], fuel_alerts }, settingOf({ countsHours: true }));
  expect([...points.data, ...points.fuel_fillings].map(({ x }) => x)).toEqual([12.34, 13]);
});

// The level of 0 and the one without a time aren't plotted, yet the latter's 41 still lifts the
// axis to 50. The theft is drawn at its own end level of 100.
test('AdBlue stays in litres under an axis that holds its highest level, plotted or not', () => {
  const levels = [
    { t: time, odo: 5000, l: 30 },
    { t: time, odo: 6000, l: 0 },
    { odo: 7000, l: 41 },
  ];
  const alerts = { logs: [event('def_chori')] };
  expect(
    getAdBluePoints({ result: { levels, alerts } }, settingOf({ isImperial: true }), liquid),
  ).toMatchObject({
    data: [{ x: 5, y: 30 }],
    adblue_fillings: [],
    adblue_thefts: [{ x: 5, y: 100 }],
    maxValueOfY: 50,
  });
  // With no levels in the answer, the same theft gives no point.
  expect(getAdBluePoints({ result: { alerts } }, settingOf(), liquid).adblue_thefts).toEqual([]);
});

// All three events share one timestamp, so the result shows the input order reversed, with the
// theft retyped and the filling dropped.
test('the ventings of a gas vehicle take in its thefts, the newest first', () => {
  const events = ['venting', 'fuel_bhara', 'fuel_chori'].map((type) => event(type));
  expect(listEvents(events, 'venting').map(({ id, type }) => `${id} as ${type}`)).toEqual([
    'fuel_chori as venting',
    'venting as venting',
  ]);
});
