import { useIsEvAccount, useOwnAccountValue } from '@/core/store/selectors';
import type { Reading } from './convert';

/** An electric vehicle has an efficiency in every account, also among others that burn fuel. */
export function useGetCalculatedEvEfficiency(isElectricVehicle = false) {
  const isElectric = useIsEvAccount() || isElectricVehicle;
  const countsCharge = Boolean(useOwnAccountValue('config.ui.distance_soc'));

  /** kWh or, where the account asks for it, percent of charge for a kilometre; null for what burns fuel. */
  function getCalculatedEvEfficiency(distance: Reading, kwh: Reading, capacity: Reading, charge: Reading) {
    const km = Number(distance);
    if (km && km < 1) return 0;
    if (!isElectric) return null;
    if (km && !countsCharge) return Number(kwh) / km;
    const hasCharge = charge !== null && charge !== undefined;
    return (km && hasCharge ? Number(charge) : (Number(kwh) / Number(capacity)) * 100) / km;
  }
  return { getCalculatedEvEfficiency };
}
