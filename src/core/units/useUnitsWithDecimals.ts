import {
  useIsAmericanApi,
  useIsCeAccount,
  useIsEvAccount,
  useIsMileageInLitresPer100Km,
} from '@/core/store/selectors';
import { useImperialUnits, useIsImperialGallon } from './accountUnits';
import { createDisplayFormatter } from './displayFormatter';
import { useNGUnits } from './naturalGas';
import { useUnits } from './UnitsProvider';

/** The functions through which screens print quantities. */
export const useUnitsWithDecimals = () =>
  createDisplayFormatter({
    units: useUnits(),
    naturalGas: useNGUnits(),
    isImperial: useImperialUnits(),
    isImperialGallon: useIsImperialGallon(),
    isEvAccount: useIsEvAccount(),
    isCeAccount: useIsCeAccount(),
    isAmericanApi: useIsAmericanApi(),
    ...useIsMileageInLitresPer100Km(),
  });
