/*
 * Bundles the reducers, workers and first actions of the filters into one module for the store.
 * The applied filters are initialized before the uptime filters are requested, and `fetchOnLoad`
 * set to false leaves that request out.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { filtersReducer, getUptimeFilters, initializeFilters } from './state/filters';
import { type TentativeFiltersState, tentativeFiltersReducer } from './state/tentativeFilters';
import type { Filters } from './types';
import { filterWorkers } from './workers';

/**
 * The keys must match those of `reducerMap`. Both are optional, so readers have to cope with a
 * state that lacks them.
 */
declare module '@/core/store/appState' {
  interface AppState {
    filters?: Filters;
    tentativeFilters?: TentativeFiltersState;
  }
}

/** The seed counts only for the screen that brings the module into the store. */
export const createFilterModule = (
  seed?: Filters,
  { retained = false, fetchOnLoad = true } = {},
): FeatureModule => ({
  id: MODULE_IDS.FILTER_MODULE,
  reducerMap: { filters: filtersReducer, tentativeFilters: tentativeFiltersReducer },
  workers: filterWorkers,
  initialActions: [initializeFilters(seed), ...(fetchOnLoad ? [getUptimeFilters()] : [])],
  retained,
});
