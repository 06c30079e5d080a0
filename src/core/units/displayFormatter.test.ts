/*
 * Checks the texts that the display formatter writes for different kinds of account. Each case
 * describes an account by the facts that differ from `NO_ACCOUNT`, builds a formatter from it and
 * prints one value. A last group feeds in values that aren't numbers and expects a placeholder
 * from each method tried.
 */
import { type AccountFacts, chooseUnits, NO_ACCOUNT } from './accountUnits';
import { createConverters } from './converters';
import { createDisplayFormatter } from './displayFormatter';
import { getFuelAndMileageMultipliers } from './naturalGas';

type Formatter = ReturnType<typeof createDisplayFormatter>;
type Account = Partial<AccountFacts> & { gas?: [unit: string, type: string] };

/**
 * The facts are needed twice: to choose the units for the converters, and by the formatter itself
 * for gas, machines and region.
 */
function formatterOf({ gas = ['', ''], ...facts }: Account): Formatter {
  const account = { ...NO_ACCOUNT, ...facts, naturalGas: getFuelAndMileageMultipliers(...gas) };
  return createDisplayFormatter(createConverters(chooseUnits(account)), account);
}

const metric: Account = {};
const imperial: Account = { isImperial: true };
const electric: Account = { isEvAccount: true };
const per100Km: Account = { isMileageInLitresPer100Km: true };
/**
 * Both flags are set to show that construction equipment is asked first and gets a rate per hour.
 */
const machines: Account = { isCeAccount: true, isMileageInLitresPer100Km: true };
/**
 * A mileage of 50 is cut to 30 by these, so it prints 100 / 30 = 3.33 litres.
 */
const boundaries = { cityMileage: 0.5, highwayMileage: 30 };

// Gas given in kilograms stays a weight unless the account counts gallons, which takes a gas unit
// and either electric vehicles or imperial units with a fuel multiplier. So `gge` with `cng` still
// prints kg in a metric account. Capacities and plain volumes skip the gas units: 100 litres are
// 26 gal as a capacity, without decimals, and 26.42 gal as a volume.
test.each<[string, Account, (formatter: Formatter) => string]>([
  ['0.4 km', metric, (f) => f.getDistance(0.4)],
  ['12 km', metric, (f) => f.getDistance(12.34)],
  ['12.34 km', metric, (f) => f.getDistance('12.34', false, '', 2)],
  ['1 km', metric, (f) => f.getDistance(0.4, true)],
  // Decimals are chosen by the kilometres, not by the miles.
  ['1 mi', imperial, (f) => f.getDistance(1.2)],

  ['12.35 kWh', electric, (f) => f.getFuel(12.345)],
  ['100 kg', metric, (f) => f.getFuel(100, false, true)],
  ['100 kg', { gas: ['gge', 'cng'] }, (f) => f.getFuel(100, false, true)],
  ['100 kWh', { ...electric, gas: ['gge', 'ev'] }, (f) => f.getFuel(100, false, true)],
  ['39 GGE', { ...imperial, gas: ['gge', 'cng'] }, (f) => f.getFuel(100)],
  ['220.46 lb', { ...imperial, gas: ['dge', ''] }, (f) => f.getFuel(100, false, true)],
  ['26 gal', { ...imperial, gas: ['gge', 'cng'] }, (f) => f.getFuel(100, false, false, true, true)],
  ['26.42 gal', { ...imperial, gas: ['gge', 'cng'] }, (f) => f.getFuel(100, false, false, false)],

  ['-- L/100 Km', per100Km, (f) => f.getMileage(0.4)],
  ['10 L/100km', per100Km, (f) => f.getMileage(10)],
  ['3.33 L/100km', per100Km, (f) => f.getMileage(50, false, false, boundaries)],
  ['25 Kg/100km', per100Km, (f) => f.getMileage(4, false, true)],
  ['12.5 L/hr', machines, (f) => f.getMileage(12.5)],
  ['2.64 gal/hr', { ...machines, ...imperial }, (f) => f.getMileage(10)],
  ['2.2 gal/hr', { ...machines, ...imperial, isImperialGallon: true }, (f) => f.getMileage(10)],
  ['4 km/kg', { gas: ['gge', 'cng'] }, (f) => f.getMileage(4, false, true)],
  ['8.15 mi/DGE', { ...imperial, gas: ['dge', 'lng'] }, (f) => f.getMileage(5)],
  ['11.75 mpg', { ...imperial, gas: ['gge', 'lng'] }, (f) => f.getMileage(5)],
  ['0.2 kWh/km', electric, (f) => f.getMileage(0.2)],
  ['0.2', electric, (f) => f.getMileage(0.2, false, false, undefined, true)],

  ['31 mph', imperial, (f) => f.getSpeed(50)],
  ['2500 kPa', metric, (f) => f.getPressure(2.5, false, 1, true)],
  ['14.5', imperial, (f) => f.getPressure(100, false, 1, false, { useStringwithoutUnit: true })],
  ['1.01 hrs', metric, (f) => f.getHoursString(1.005)],
  ['1,23,456.5 hrs', metric, (f) => f.getHoursString(123456.5, true)],
  ['1,234 hrs', { isAmericanApi: true }, (f) => f.getHoursString(1234, true)],
  ['0.45 kg/L', { gas: ['dge', 'cng'] }, (f) => f.getDensity(0.45)],
  ['3.76 lb/gal', imperial, (f) => f.getDensity(0.45)],
  ['₹ 1,000', metric, (f) => f.getCurrency(1000, true, { unitFirst: true })],
])('%s', (shown, account, print) => {
  expect(print(formatterOf(account))).toBe(shown);
});

// A value must begin with a digit and be a number as a whole: ".5" fails the first test, "12abc"
// the second. Null is missing here, though the converters alone would read it as 0.
test.each([null, undefined, '', true, Number.NaN, Number.POSITIVE_INFINITY, '.5', 'abc', '12abc'])(
  '%p is a missing value',
  (value) => {
    const f = formatterOf(imperial);
    // The methods are called apart from their object, which works because they use the enclosing
    // variables and not `this`.
    expect(
      [f.getDistance, f.getFuel, f.getMileage, f.getPressure, f.getDensity].map((print) => print(value)),
    ).toEqual(Array(5).fill('--'));
    // Speed keeps its unit beside the dashes, hours fall back to zero, and efficiency has a single
    // dash.
    expect(f.getSpeed(value)).toBe('-- mph');
    expect(f.getHoursString(value)).toBe('0 hrs');
    expect(f.getEvEfficiency(value)).toBe('-');
  },
);
