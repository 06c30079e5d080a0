import type { AccountFacts } from '@/core/units/accountUnits';
import { convertUnit } from '@/core/units/conversions';
import { CONVERSION_FACTORS } from '@/core/units/tables';

export const gallonToLiter = (gallons: number, isImperial = false) =>
  gallons * (isImperial ? CONVERSION_FACTORS.literPerImperialGallon : CONVERSION_FACTORS.literPerGallon);

/** Of what is typed, the beginning that is an amount with at most two decimals. */
export const keepAmount = (typed: string) => /^\d*(\.\d{0,2})?/.exec(typed)?.[0] ?? '';

/** An amount as the account reads it, in the unit in which it is stored: the way back from `getFuel`. */
export function toStoredAmount(
  amount: number,
  symbol: string,
  {
    isImperial,
    isImperialGallon,
    naturalGas,
  }: Pick<AccountFacts, 'isImperial' | 'isImperialGallon' | 'naturalGas'>,
): number {
  if (isImperial && naturalGas.ngUnitFuelMultiplier) return amount / naturalGas.ngUnitFuelMultiplier;
  if (symbol === 'lb') return convertUnit(amount, 'lb', 'kg');
  return symbol === 'gal' ? gallonToLiter(amount, isImperialGallon) : amount;
}
