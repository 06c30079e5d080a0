import { useFuelOf, useUnits } from '@/core/units/UnitsProvider';
import { useUnitsWithDecimals } from '@/core/units/useUnitsWithDecimals';
import type { Quantities } from '../details/types';

export const useQuantities = (): Quantities => ({
  units: useUnits(),
  formatters: useUnitsWithDecimals(),
  fuelOf: useFuelOf(),
});
