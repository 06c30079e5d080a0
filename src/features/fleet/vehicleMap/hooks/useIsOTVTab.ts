import { useOTVTabSelected } from '@/features/data/mapState/hooks/useOTVTabSelected';

/** Which of a dealer's two tabs counts: the fleet map holds its own, the list that of the map store. */
export interface TerritoryParams {
  isLocal?: boolean;
  /** Counts only with `isLocal`. */
  isOTVSelected?: boolean;
}

/** Whether the tab that counts is "Other Territory Vehicles". */
export function useIsOTVTab({ isLocal = false, isOTVSelected = false }: TerritoryParams = {}): boolean {
  const { OTVSelected } = useOTVTabSelected();
  return isLocal ? isOTVSelected : OTVSelected;
}
