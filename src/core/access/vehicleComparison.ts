import { isOrtexBuild } from '@/core/env/variants';
import { getOTV, type OTVFlags } from './territory';

export const SHOW_VEHICLE_COMPARISON = true;

/** The first partner's app compares vehicles for a maker, its dealers and its customers, but not for its workshops. */
export function isVehicleComparisonVisible(territory: OTVFlags = getOTV()): boolean {
  const { isAsc, isRccc, isOemAccount, isOemDealer, isParentOem } = territory;
  return isOrtexBuild && !isAsc && !isRccc && (isOemAccount || isOemDealer || isParentOem);
}
