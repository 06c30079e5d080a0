/*
 * Carries out the filter actions that need more than one reducer. Applying and rehydrating copy
 * between the applied filters and the tentative ones, in opposite directions, and the third worker
 * turns a request for uptime filters into a success or failure action.
 */
import { latest } from '@/core/store/workers';
import { getUptimeFiltersAPI } from './api/uptimeFilters';
import {
  getUptimeFilters,
  getUptimeFiltersFailed,
  getUptimeFiltersSuccess,
  initializeFilters,
} from './state/filters';
import {
  applyTentativeFilters,
  clearTentativeFilters,
  intializeTentativeFilters,
  rehydrateTentativeFilters,
} from './state/tentativeFilters';

const applyTentativeFiltersSaga = latest(applyTentativeFilters, (_action, { dispatch, getState }) => {
  // The copy must be read before it is cleared, or an empty set of filters would be applied.
  dispatch(initializeFilters({ ...getState().tentativeFilters?.filters }));
  dispatch(clearTentativeFilters());
});

const rehydateTentativeFiltersSaga = latest(rehydrateTentativeFilters, (_action, { dispatch, getState }) => {
  // The spread gives a new outer object, and an empty one if there are no applied filters yet.
  dispatch(intializeTentativeFilters({ ...getState().filters }));
});

const getUptimeFiltersSaga = latest(getUptimeFilters, async (_action, { dispatch, signal }) => {
  try {
    dispatch(getUptimeFiltersSuccess(await getUptimeFiltersAPI(signal)));
  } catch (failure) {
    // The failure ends up in the `error` field of the applied filters.
    dispatch(getUptimeFiltersFailed(failure));
  }
});

export const filterWorkers = [applyTentativeFiltersSaga, rehydateTentativeFiltersSaga, getUptimeFiltersSaga];
