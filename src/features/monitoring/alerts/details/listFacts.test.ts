/*
 * Checks the texts that the details show, from the record to the formatted value. Units are
 * created for an account and an energy, and each table passes its records through one of
 * listFacts, getContextualInfo, describeRow and describeException. Facts are joined into one line
 * of labels and values, so a case also fixes their order and shows that nothing else was listed.
 */
import type { AlertLog } from '@/core/records/alert';
import { type AccountFacts, NO_ACCOUNT } from '@/core/units/accountUnits';
import { getFuelAndMileageMultipliers } from '@/core/units/naturalGas';
import { createUnits } from '@/core/units/UnitsProvider';
import type { Energy } from '@/core/units/vehicleFuel';
import { getContextualInfo } from './contextualInfo';
import { describeException } from './describeException';
import { describeRow } from './describeRow';
import { type FactSetting, listFacts } from './listFacts';
import type { Fact } from './types';

const settingOf = (account: AccountFacts, energy: Energy): FactSetting => {
  const { converters: units, formatter: formatters, fuelOf } = createUnits(account);
  return {
    units,
    formatters,
    fuelOf,
    fuel: fuelOf(energy),
    reportsApu: false,
    showsProbableVariation: false,
  };
};
const setting = settingOf(NO_ACCOUNT, 'liquid');
const ofGas = settingOf(NO_ACCOUNT, 'gas');
/**
 * With this account the same 100 L reads 26.4 gal, and the 42 kg read 14.7 DGE.
 */
const ofAmericanGas = settingOf(
  { ...NO_ACCOUNT, isImperial: true, naturalGas: getFuelAndMileageMultipliers('dge', 'cng') },
  'gas',
);
/**
 * Colours, bullets and tooltips are left out, so these cases don't check them.
 */
const read = (facts: Fact[]) => facts.map(({ label, value }) => `${label}: ${value.trim()}`).join('; ');

/**
 * The three fields agree: 100 L at 0.42 kg/L weigh 42 kg.
 */
const gas = { amount: 100, amount_in_kgs: 42, density: 0.42 };
const missed = { type: 'fuel_bhara', missing_alert_type: 'refill', probable_variation: { avg: -12 } };

// In the first case 90,000 ms become 90 s and then '2 mins'; speed_max_value repeats max_speed's
// 80 km/h and is dropped, while 81.256 stays as a second top speed. An end_soc suppresses the
// distance, a density of 0 leaves only the volume, and the amount of 'def_low_level' gives an
// empty text and so no fact.
test.each<[AlertLog, Partial<FactSetting>, string]>([
  [
    { type: 'speeding', duration: 90_000, max_speed: 80, max_value: 81.256, speed_max_value: 80 },
    {},
    'Duration: 2 mins; Max Speed: 80 km/h; Max Speed: 81.26 km/h',
  ],
  [{ type: 'stoppage', duration: 90, fuel_level: 0 }, {}, 'Duration: 2 mins'],
  [{ type: 'geofence', fence_name: 'Depot', address: 'Pune' }, {}, 'Geofence: Depot'],
  [
    { type: 'idling', idle_time: 8100, distance: 1234 },
    {},
    'Distance Traveled: 1.23 km; Idling Duration: 2hr15min',
  ],
  [
    { type: 'ev_charged', charging_type: 'slow', end_soc: 45.678, amount: 20, distance: 5 },
    {},
    'Charging Type: Slow; Start Soc: --; End Soc: 45.68%; Amount: 20%',
  ],
  [{ alert_type: 'fuel_chori', ...gas }, ofGas, 'Amount: 100 L; Actual Filling: 42 kg; Density: 0.42 kg/L'],
  [{ type: 'venting', ...gas }, ofGas, 'Amount: 100 L; Amount (Kgs): 42 kg; Density: 0.42 kg/L'],
  [
    { type: 'venting', ...gas },
    ofAmericanGas,
    'Amount: 26.4 gal; Amount (DGE): 14.7 DGE; Density: 3.51 lb/gal',
  ],
  [{ alert_type: 'fuel_chori', ...gas, density: 0 }, ofGas, 'Amount: 100 L'],
  [{ type: 'def_low_level', amount: 11, def_level: 11 }, {}, 'Level: 11 L'],
  [
    { type: 'fuel_bhara', RMC_consumption: 3.5, mileage: 4 },
    { reportsApu: true },
    'APU Consumption: 3.5 L; Fuel Efficiency: 4 kmpl',
  ],
  [missed, { showsProbableVariation: true }, 'Probable Variation: 12 L'],
  [{ ...missed, ignore_prob_variation: { ignore: true } }, { showsProbableVariation: true }, ''],
  [missed, {}, ''],
])('the facts of %j', (alert, differences, facts) => {
  // The differences are laid over the default setting, so a case names only what it changes.
  expect(read(listFacts(alert, { ...setting, ...differences }))).toBe(facts);
});

// A value becomes the time to collision, and a distance is used only without it. The class loses
// its first two parts: 'road_object_heavy_TRUCK' gives 'Heavy Truck'. A duration in words passes
// unchanged.
test.each<[AlertLog, string[]]>([
  [
    { type: 'fcw', duration: 7, alert_values: { value: 0.45, alert_class: 'road_object_heavy_TRUCK' } },
    ['7 Sec', '0.45 Sec', 'Heavy Truck'],
  ],
  [
    { type: 'alert', alert_type: 'tailgating', alert_values: { distance: 12, duration: 61 } },
    ['1 Mins 1 Sec', '12 M', '--'],
  ],
  [{ alert_type: 'drowsiness', duration: '4 saniye' }, ['4 saniye']],
])('the figures of the camera alert %j', (alert, values) => {
  expect(getContextualInfo(alert, setting.units.Distance).stats.map(({ value }) => value)).toEqual(values);
});

// These rows carry texts, so an empty one shows '--' under its label.
test.each<[AlertLog, string, string]>([
  [
    { alert_type: 'idling', idle_time: '5 Mins 0 Sec', idling_fuel_consumed: '2 L' },
    'Idling',
    'Duration: 5 mins 0 sec; fuel consumed: 2 L',
  ],
  [
    { alert_type: 'over speed', over_speed_duration: '', over_speed_max: '90 km/h' },
    'Over-speeding',
    'Duration: --; Speed: 90 km/h',
  ],
  [{ alert_type: 'geofence', motion: 'EXIT', source_zone: 'Depot' }, 'Geofence Exit', 'Geofence: Depot'],
  [{ alert_type: 'unheard_of' }, '--', ''],
])('the row %j is "%s"', (row, title, facts) => {
  const described = describeRow(row, false);
  expect([described.title, read(described.facts)]).toEqual([title, facts]);
});

// Here idle_time counts minutes and over_speed_duration milliseconds: 72.5 and 30,000.
test.each<[AlertLog, string]>([
  [
    { type: 'idling', idle_time: 72.5, idling_fuel_consumed: null },
    'Duration: 1 hour, 12 minutes; fuel consumed: --',
  ],
  [
    { type: 'overspeed', over_speed_duration: 30_000, over_speed_max: '91.6' },
    'Duration: 30 seconds; Speed: 92 km/h; Distance: --',
  ],
  [{ type: 'hard_brake' }, ''],
])('the exception %j has "%s"', (row, facts) => {
  expect(read(describeException(row, { ...setting, isElectric: false }).facts)).toBe(facts);
});
