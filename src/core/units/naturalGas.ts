import { useOwnAccountValue } from '@/core/store/selectors';

interface Multipliers {
  fuel: number;
  mileage?: number;
}

/** What a kilogram of gas is worth in gallons of gasoline ("gge") or diesel ("dge"), by the account's type. */
const MULTIPLIERS: Readonly<Record<string, Record<string, Multipliers>>> = {
  gge: { cng: { fuel: 0.39, mileage: 1.58 }, lng: { fuel: 0.43 } },
  dge: { cng: { fuel: 0.35, mileage: 1.77 }, lng: { fuel: 0.38, mileage: 1.63 } },
};

export function getFuelAndMileageMultipliers(ngUnit = '', accountType = '') {
  const ofUnit = MULTIPLIERS[ngUnit];
  const multipliers = ofUnit?.[accountType];
  return {
    ngUnitFuelMultiplier: multipliers?.fuel,
    ngUnitMileageMultiplier: multipliers?.mileage,
    ngUnitType: ofUnit ? ngUnit : undefined,
  };
}

export type NaturalGasUnits = ReturnType<typeof getFuelAndMileageMultipliers>;

export const useNGUnits = () =>
  getFuelAndMileageMultipliers(
    useOwnAccountValue('config.ui.ng_unit'),
    useOwnAccountValue('config.ui.account_type'),
  );
