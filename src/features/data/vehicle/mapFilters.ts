import { MAIN_MAP_PAGE } from '@/core/constants/vehicles';
import { store } from '@/core/store/store';
import type { MapVehicleFilters } from './types/list';

const getMapPage = () => store.getState().map?.[MAIN_MAP_PAGE];

/** Those of the given filters that are set on the map page. */
export function getMapFilters<Key extends keyof MapVehicleFilters>(keys: readonly Key[]) {
  const held: MapVehicleFilters = getMapPage()?.filterValue ?? {};
  const filters: Partial<Pick<MapVehicleFilters, Key>> = {};
  for (const key of keys) if (held[key]) filters[key] = held[key];
  return filters;
}

/** The states that are chosen on the map page, in small letters. */
export const getMapStateFilter = () => getMapPage()?.selectedStateFilter ?? '';
