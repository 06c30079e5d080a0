import { useIsCeAccount } from '@/core/store/selectors';
import { useGetCalculatedEvEfficiency } from '@/core/units/useGetCalculatedEvEfficiency';
import { toElectricTotals, toMachineTotals } from '../totals';
import type { Totals } from '../types';
import { useSpecFacts } from './useSpecFacts';

const FUEL_LABELS = {
  MILEAGELABEL: 'mileage',
  FUELLABELFORIDLE: 'fuel used on idle',
  FUELLABEL: 'fuel used',
};
const ENERGY_LABELS = {
  MILEAGELABEL: 'efficiency',
  FUELLABELFORIDLE: 'energy consumed on idle',
  FUELLABEL: 'energy consumed',
};

/** A row as its account reads it, and the keys of its labels: electric vehicles have energy in place of fuel, construction fleets fuel per hour. */
export function useEVmileageModifyHook<Row extends Totals>(row: Row) {
  const isCeAccount = useIsCeAccount();
  const { capacity, isElectric } = useSpecFacts(row.vehicle_id, row.spec_id);
  const { getCalculatedEvEfficiency } = useGetCalculatedEvEfficiency(isElectric);
  return isElectric
    ? { ...ENERGY_LABELS, modifiedData: toElectricTotals(row, capacity, getCalculatedEvEfficiency) }
    : { ...FUEL_LABELS, modifiedData: isCeAccount ? toMachineTotals(row) : row };
}
