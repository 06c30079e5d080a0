import type { TerritoryParams } from '../types';
import { useOTVTabSelected } from './useOTVTabSelected';

/** Whether the tab that counts is "Other Territory Vehicles". */
export function useIsOTVTab({ isLocal = false, isOTVSelected = false }: TerritoryParams = {}): boolean {
  const { OTVSelected } = useOTVTabSelected();
  return isLocal ? isOTVSelected : OTVSelected;
}
