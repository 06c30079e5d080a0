/*
 * Tests the figures of a trip summary: the rows of the summary card, and the table, shares and
 * names of the driving modes. The real formatter and units are used, so the expected texts include
 * rounding and unit names. Account facts enter through `fuelOf`, which shows how the same numbers
 * read differently for construction machines. Rows are flattened to plain text or keyed by title
 * to keep the expectations short.
 */
import { renderHook } from '@testing-library/react-native';
import { type AccountFacts, NO_ACCOUNT } from '@/core/units/accountUnits';
import { createUnits, useUnits } from '@/core/units/UnitsProvider';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import type { HistorySummary } from '@/features/data/vehicle/types/summaries';
import { getModeFigures, getModeNames, getModeShares, type ModeList } from './modeBreakdown';
import { getSummaryFigures, type SummaryContext } from './summaryFigures';

const tools = () =>
  renderHook(() => ({ formatter: useUnitsWithDecimals(), units: useUnits() })).result.current;

const fuelOf = (facts?: Partial<AccountFacts>) => createUnits({ ...NO_ACCOUNT, ...facts }).fuelOf('liquid');

/**
 * The two distances lead to different mileages, 240 / 50 = 4.8 and 250 / 50 = 5, so a text tells
 * which one was used.
 */
const DAY = { distance: 240, distance_obd: 250, fuel_consumed: 50, mileage: 4.8 };
const ELECTRIC = { distance: 90, calibrated_kwh_consumed: 35.456, engine_hours: 1, total_regeneration: 2 };
/**
 * Without `hasOdometerChoice`, the source changes the title only, and the distance stays 240; the
 * partner's lorry below shows it.
 */
const CHOICE = { source: 'Odometer', hasOdometerChoice: true } as const;

// In the last column a comma parts the figures of a row and a bar parts the rows. With the
// odometer chosen and the fuel unknown, the mileage is "--" and not the given 4.8, which belongs
// to the other distance. In the last case `ELECTRIC` is spread over `DAY`, hence 90 km.
test.each<[string, HistorySummary, Partial<SummaryContext>, string]>([
  ['nothing happened', { distance: 0, fuel_consumed: 0 }, {}, ''],
  ['hours alone', { engine_hours: 1.005 }, {}, 'Engine Running Hours 1.01 hrs'],
  ['a day', DAY, {}, 'Distance 240 km, fuel consumed 50 L | Mileage 4.8 kmpl'],
  ['by odometer', DAY, CHOICE, 'Odometer Distance 250 km, fuel consumed 50 L | Mileage 5 kmpl'],
  [
    'by odometer, fuel unknown',
    { ...DAY, fuel_consumed: undefined },
    CHOICE,
    'Odometer Distance 250 km | Mileage --',
  ],
  ['by GPS', DAY, { ...CHOICE, source: 'GPS' }, 'Gps Distance 240 km, fuel consumed 50 L'],
  [
    "a partner's light lorry",
    DAY,
    { source: 'Odometer' },
    'Odometer Distance 240 km, fuel consumed 50 L | Mileage 4.8 kmpl',
  ],
  [
    'electric',
    ELECTRIC,
    { isElectricVehicle: true, efficiency: null },
    'Distance 90 km, Energy Consumed 35.46 kWh | Utilization Hours 1 hr | Total_Regeneration 2 kWh',
  ],
  [
    'a branch manager',
    { ...DAY, ...ELECTRIC },
    { isElectricVehicle: true, isBranchManager: true },
    'Distance 90 km | Total_Regeneration 2 kWh',
  ],
])('the summary card: %s', (_, summary, context, shown) => {
  // The context comes last, so a case can replace the defaults.
  const rows = getSummaryFigures(summary, { formatter: tools().formatter, fuel: fuelOf(), ...context });
  const texts = rows.map((row) => row.map(({ title, textContent }) => `${title} ${textContent}`).join(', '));
  expect(texts.join(' | ')).toBe(shown);
});

// 50 litres in 4 hours are 12.5 L/hr, and the mileage of 4.8 in `DAY` is ignored. Without hours
// there is nothing to divide by.
test.each([
  [{ engine_hours: 4 }, '12.5 L/hr'],
  [{ engine_hours: 0 }, '--'],
  [{}, '--'],
])('a construction machine with %j burns %s', (hours, textContent) => {
  const fuel = fuelOf({ isCeAccount: true });
  const figures = getSummaryFigures({ ...DAY, ...hours }, { formatter: tools().formatter, fuel });
  expect(figures.flat()).toContainEqual({ title: 'Mileage', textContent });
});

function tableOf(modes: ModeList, isBranchManager = false, account?: Partial<AccountFacts>) {
  // Spreading the fuel passes on its `getEfficiency`, which the account's facts decide.
  const rows = getModeFigures(modes, { units: tools().units, ...fuelOf(account), isBranchManager });
  return Object.fromEntries(rows.map(({ title, cells }) => [title, cells]));
}

test('a mode that the back end left out shifts no other', () => {
  // Assigning the keys 0 and 2 to an empty array leaves a true hole at 1, and the length becomes
  // 3.
  const modes: ModeList = Object.assign([], {
    0: { duration: 12_000, distance: 12.4, fuel_consumed: 4 },
    2: { duration: 6000, distance: 0.46, fuel_consumed: 0 },
  });
  expect(getModeShares(modes)).toEqual([0.67, 0, 0.33]);
  // The first mileage is 12.4 / 4. The last mode used no fuel, so its endless mileage is shown as
  // 0.
  expect(tableOf(modes)).toMatchObject({
    'Mode Usage': ['67 %', '--', '33 %'],
    Distance: ['12 km', '--', '0.5 km'],
    Duration: ['3hr 20min', '--', '1hr 40min'],
    Mileage: ['3.1 kmpl', '--', '0 kmpl'],
  });
});

test('a truck among machines burns litres an hour in each of its modes', () => {
  // 7200 seconds are 2 hours, so 30 litres make 15 L/hr. The second mode has no hours and the
  // third is absent; both read "--".
  const modes = [{ duration: 7200, distance: 120, fuel_consumed: 30 }, { duration: 0 }];
  expect(tableOf(modes, false, { isCeAccount: true }).Mileage).toEqual(['15 L/hr', '--', '--']);
});

test('a branch manager learns neither fuel nor mileage', () => {
  const rows = ['Mode Usage', 'Distance', 'Duration', 'Actual Torque', 'Demand Torque'];
  // The rows don't depend on the modes, so an empty list is enough to compare the titles and their
  // order.
  expect(Object.keys(tableOf([], true))).toEqual(rows);
});

test('modes that were never used have no share', () => {
  // All durations are 0, so the share would be 0 / 0; it must read "0 %" and not NaN.
  expect(tableOf(Array(3).fill({ duration: 0 }))['Mode Usage']).toEqual(['0 %', '0 %', '0 %']);
});

test.each([
  ['Tata', 'Light Medium Heavy'],
  ['RUDVALEN', 'Light Heavy Turbo'],
  [undefined, 'Light Heavy Power'],
])('%s calls its modes %s', (maker, labels) => {
  // Upper and lower case make no difference, and an undefined maker gets the common labels.
  expect(getModeNames(maker).DRVGraphLabels.join(' ')).toBe(labels);
});
