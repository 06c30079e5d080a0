import { type AccountFacts, NO_ACCOUNT } from './accountUnits';
import { getFuelAndMileageMultipliers } from './naturalGas';
import { createVehicleFuel, type Energy } from './vehicleFuel';

const metric = {};
const litresPer100Km = { isMileageInLitresPer100Km: true };
const machines = { isCeAccount: true };
const americanGas = { isImperial: true, naturalGas: getFuelAndMileageMultipliers('dge', 'cng') };

const FIGURES = { fuel_consumed: 100, mileage: 2, engine_hours: 10 };

test.each<[Energy, Partial<AccountFacts>, string]>([
  ['liquid', metric, '100 L, 2 kmpl'],
  ['liquid', litresPer100Km, '100 L, 50 L/100km'],
  ['liquid', machines, '100 L, 10 L/hr'],
  ['liquid', americanGas, '26.42 gal, 4.7 mpg'],
  ['gas', metric, '100 kg, 2 km/kg'],
  ['gas', litresPer100Km, '100 kg, 50 Kg/100km'],
  ['gas', machines, '100 kg, 10 kg/hr'],
  ['gas', americanGas, '35 DGE, 3.54 mi/DGE'],
  ['electricity', metric, '100 kWh, 2 kWh/km'],
  ['electricity', litresPer100Km, '100 kWh, 2 kWh/km'],
  ['electricity', machines, '100 kWh, 2 kWh/km'],
  ['electricity', americanGas, '100 kWh, 2 kWh/km'],
])('%s in the account %j reads "%s"', (energy, account, shown) => {
  const fuel = createVehicleFuel({ ...NO_ACCOUNT, ...account }, energy);
  expect([fuel.getFuel(FIGURES.fuel_consumed), fuel.getEfficiency(FIGURES)].join(', ')).toBe(shown);
});
