/*
 * Checks the converters' numbers and texts for a metric, an imperial and an imperial gallon
 * account. Inputs are in the stored, metric units unless a row names another, so one call can be
 * run against two sets of units and compared side by side. Further tests cover electric efficiency
 * and conversions that must fail.
 */
import { chooseUnits, NO_ACCOUNT } from './accountUnits';
import { createConverters } from './converters';
import { defaultConfig, IMPERIAL_CONFIG, imperialConfig } from './tables';

const metric = createConverters(chooseUnits(NO_ACCOUNT));
const imperial = createConverters(chooseUnits({ ...NO_ACCOUNT, isImperial: true }));
const imperialGallon = createConverters(
  chooseUnits({ ...NO_ACCOUNT, isImperial: true, isImperialGallon: true }),
);

const text = '<value> <unit>';
const commas = { stringFormat: text, withCommas: true } as const;

// Each row holds the metric result, the imperial result and the call that gives both. Null becomes
// 0 while undefined becomes NaN, which a text shows as "--". `toBest` judges by the larger unit:
// 0.5 km is 0.31 mi, below 1, so yards are used. `Mileage` rounds its ratio of 2.352 to the wanted
// decimals before multiplying: 10 gives 20 with none (2 * 10) but 23.5 with two (2.35 * 10).
test.each<[string | number, string | number, (units: typeof metric) => string | number]>([
  [12, 8, ({ Distance }) => Distance(12.345)],
  [0, 0, ({ Distance }) => Distance(null)],
  ['-- km', '-- mi', ({ Distance }) => Distance(undefined, commas)],
  ['0.5 km', '0.3 mi', ({ Distance }) => Distance(0.45, { decimalPlaces: 1, stringFormat: text })],
  [1.23456, 1.23456 / 1.609344, ({ Distance }) => Distance(1.23456, { decimalPlaces: null })],
  // Miles are grouped the American way in every region; all else follows the region.
  ['1,50,000 km', '93,206 mi', ({ Distance }) => Distance(150000, commas)],
  ['10,00,000 L', '2,64,172 gal', ({ Fuel }) => Fuel(1_000_000, commas)],
  ['3 M', '3 M', ({ Distance }) => Distance(3, { providedIn: 'm', requiredIn: 'm', stringFormat: text })],
  ['500 m', '547 yd', ({ Distance }) => Distance(0.5, { toBest: true, stringFormat: text })],
  ['2 km', '1 mi', ({ Distance }) => Distance(2, { toBest: true, stringFormat: text })],
  [72, 72, ({ Currency }) => Currency(1, { from: 'dollar', to: 'rupee' })],
  [62, 62, ({ Distance }) => Distance(100, { configOverrides: imperialConfig.distance })],
  [50, 31, ({ Speed }) => Speed(50)],
  ['20 °C', '68 °F', ({ Temperature }) => Temperature(20, { stringFormat: text })],
  ['1234 °C', '2253 °F', ({ Temperature }) => Temperature(1234, commas)],
  [100, 26.42, ({ Fuel }) => Fuel(100, { decimalPlaces: 2 })],
  [10, 22.05, ({ Mass }) => Mass(10, { decimalPlaces: 2 })],
  [1000, 145, ({ Pressure }) => Pressure(1, { providedIn: 'MPa' })],
  ['₹ 1000', '$ 14', ({ Currency }) => Currency(1000, { stringFormat: '<unit> <value>' })],
  ['10 kmpl', '23.5 mpg', ({ Mileage }) => Mileage(10, { decimalPlaces: 2, stringFormat: text })],
  [10, 20, ({ Mileage }) => Mileage(10)],
  ['10 km/kg', '2.8 mi/lb', ({ HardMileage }) => HardMileage(10, { decimalPlaces: 2, stringFormat: text })],
])('%s in metric is %s in imperial units', (inMetric, inImperial, convert) => {
  expect(convert(metric)).toBe(inMetric);
  expect(convert(imperial)).toBe(inImperial);
});

// `Mileage` is built from the fuel converter and so follows its gallon, while `Volume` has an
// entry of its own.
test('imperial gallons change fuel and mileage, never volume', () => {
  expect(imperialGallon.Fuel(100, { decimalPlaces: 2 })).toBe(22);
  expect(imperialGallon.Volume(100, { decimalPlaces: 2 })).toBe(26.42);
  expect(imperialGallon.Mileage(10, { decimalPlaces: 2, stringFormat: text })).toBe('28.2 mpg');
});

// The inverse units divide: 1 / 0.2 is 5 km, and 0.6214 / 0.2 is 3.11 miles. A consumption of 0
// must then stay 0 instead of becoming infinite, and null is read as 0 too.
test.each([
  [defaultConfig.ev_efficiency_in_soc, '5 km/SOC'],
  [defaultConfig.ev_efficiency_in_distance_kwh, '5 km/kWh'],
  [IMPERIAL_CONFIG.ev_efficiency, '0.32 kWh/miles'],
  [IMPERIAL_CONFIG.ev_efficiency_in_distance_kwh, '3.11 miles/kWh'],
])('0.2 kWh/km in $unit.symbol', (evEfficiency, shown) => {
  const { EvEfficiency } = createConverters(chooseUnits({ ...NO_ACCOUNT, isEvAccount: true, evEfficiency }));
  expect(EvEfficiency(0.2, { decimalPlaces: 2, stringFormat: text })).toBe(shown);
  expect(EvEfficiency(0)).toBe(0);
  expect(EvEfficiency(null)).toBe(0);
});

// No row of sizes holds both km and kg, so the call throws rather than return a wrong number.
test('units of different quantities do not convert', () => {
  expect(() => metric.Distance(1, { requiredIn: 'kg' })).toThrow('km to kg');
});
