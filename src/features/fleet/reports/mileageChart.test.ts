import { type AccountFacts, NO_ACCOUNT } from '@/core/units/accountUnits';
import { defaultConfig } from '@/core/units/tables';
import { createVehicleFuel, type Energy } from '@/core/units/vehicleFuel';
import type { MileageRow } from '@/features/data/vehicle/types/reports';
import { createI18n } from '@/i18n/createI18n';
import english from '@/i18n/tables/en';
import { formatterFor } from './accountFixtures';
import {
  barDataConfig,
  type ChartFacts,
  fetchNumberValueFromUnitsString,
  GREEN,
  getLegend,
  getMileageChartData,
  lineDataConfig,
  RED,
} from './mileageChart';

const { t } = createI18n(english, async () => undefined);

function factsOf(account: Partial<AccountFacts> = {}, energy: Energy = 'liquid'): ChartFacts {
  return {
    fuel: createVehicleFuel({ ...NO_ACCOUNT, ...account }, energy),
    efficiencySymbol: account.evEfficiency?.unit.symbol ?? 'kWh/km',
    boundaries: { cityMileage: 0.5, highwayMileage: 8 },
    getEfficiency: (km, kwh) => Number(kwh) / Number(km),
    formatter: formatterFor(account),
    t,
  };
}

const day = (date: number, distance: number, used: number): MileageRow => ({
  day: new Date(2026, 2, date).toISOString(),
  distance,
  Mileage: distance / used,
  fuelConsumed: used,
  fuelConsumedInKwh: used,
  engineHours: 5,
});

/** A thrifty day, then a wasteful one. */
const DAYS = [day(4, 100, 20), day(5, 100, 50)];
const PER_100_KM = { isMileageInLitresPer100Km: true };
const MACHINES = { isCeAccount: true };
const PER_KWH = { evEfficiency: defaultConfig.ev_efficiency_in_distance_kwh };

test.each<[string, Energy, Partial<AccountFacts>, number[], number, string]>([
  ['km a litre', 'liquid', {}, [5, 2], 2.86, 'Mileage above mean'],
  ['miles a gallon', 'liquid', { isImperial: true }, [11.75, 4.7], 6.71, 'Mileage above mean'],
  ['litres for 100 km', 'liquid', PER_100_KM, [20, 50], 35, 'Mileage above mean'],
  ['litres an hour', 'liquid', MACHINES, [4, 10], 7, 'Fuel rate below mean'],
  ['kWh a km', 'electricity', {}, [0.2, 0.5], 0.35, 'Efficiency below mean'],
  ['kWh a km among trucks', 'electricity', PER_100_KM, [0.2, 0.5], 0.35, 'Efficiency below mean'],
  ['kWh a km among machines', 'electricity', MACHINES, [0.2, 0.5], 0.35, 'Efficiency below mean'],
  ['km a kWh', 'electricity', PER_KWH, [5, 2], 2.86, 'Efficiency above mean'],
])('in %s the thrifty day is the green one', (_, energy, account, heights, mean, better) => {
  const facts = factsOf(account, energy);
  const chart = getMileageChartData(DAYS, facts);
  const bars = barDataConfig(chart, facts).dataSets[0]?.values ?? [];
  expect(bars.map(({ y }) => y)).toEqual(heights);
  expect(bars.map(({ color }) => color)).toEqual([GREEN, RED]);
  expect(lineDataConfig(chart, facts).dataSets[1]?.values[0]?.y).toBeCloseTo(mean);
  expect(getLegend(facts).labels[0]).toBe(better);
});

test("a gas vehicle's marker is in kilograms", () => {
  const { barData, xAxisValues } = getMileageChartData(DAYS, factsOf({}, 'gas'));
  expect(barData[0]?.marker).toBe('4 Mar 2026\nDistance: 100 km\nMileage: 5 km/kg');
  expect(xAxisValues).toEqual(['4 Mar', '5 Mar']);
});

test('in litres for 100 km a day of standing is left out of the chart but not of the mean, and a wonder is cut down', () => {
  const chart = getMileageChartData([day(4, 3, 10), day(5, 97, 10)], factsOf(PER_100_KM));
  expect(chart).toMatchObject({
    xAxisValues: ['5 Mar'],
    barData: [{ y: 12.5 }],
    mean: 5,
    totalDistance: 100,
  });
});

test.each([
  ['no days', [], factsOf()],
  ['fuel without engine hours', [{ ...day(4, 9, 9), engineHours: null }], factsOf(MACHINES)],
  ['energy without distance', [day(4, 0, 9)], factsOf({}, 'electricity')],
])('%s: bars and mean are 0', (_, rows, facts) => {
  const { barData, mean } = getMileageChartData(rows, facts);
  expect([mean, ...barData.map(({ y }) => y)]).toEqual(Array(rows.length + 1).fill(0));
});

test.each([
  ['12.34 kmpl', 12.34],
  ['.5 L', 0.5],
  ['-- km', 0],
  ['1,234 km', 1],
  ['-3', 3],
])('the number in "%s" is %s', (text, number) => {
  expect(fetchNumberValueFromUnitsString(text)).toBe(number);
});
