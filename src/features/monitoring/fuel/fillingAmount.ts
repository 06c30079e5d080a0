import type { AccountFacts } from '@/core/units/accountUnits';
import { convertUnit } from '@/core/units/conversions';
import { CONVERSION_FACTORS } from '@/core/units/tables';

export const gallonToLiter = (gallons: number, isImperial = false) =>
  gallons * (isImperial ? CONVERSION_FACTORS.literPerImperialGallon : CONVERSION_FACTORS.literPerGallon);

/** Of what is typed, the beginning that is an amount with at most two decimals. */
export const keepAmount = (typed: string) => /^\d*(\.\d{0,2})?/.exec(typed)?.[0] ?? '';

/** What was typed in a unit that `VehicleFuel.getFuel` writes, as it is stored: litres, kilograms of gas or kWh. */
export function toStoredAmount(
  amount: number,
  unit: string,
  { isImperialGallon, naturalGas }: Pick<AccountFacts, 'isImperialGallon' | 'naturalGas'>,
): number {
  if (unit === 'gal') return gallonToLiter(amount, isImperialGallon);
  if (unit === 'lb') return convertUnit(amount, 'lb', 'kg');
  const { ngUnitType, ngUnitFuelMultiplier = 1 } = naturalGas;
  return unit === ngUnitType?.toUpperCase() ? amount / ngUnitFuelMultiplier : amount;
}
