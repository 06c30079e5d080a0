import { getCurrentFilterBasedOnWidget } from '@/core/store/accessors';
import { every } from '@/core/store/workers';
import { getData } from '../state/actions';
import { setFilterValueInWidget } from './actions';

/**
 * Fetches a widget whose local filter was set. What it follows is taken as it was last seen, since its screen may hand
 * it other values than the applied ones; but not the key just set, nor the period, whose old values would win.
 */
export const setFilterSaga = every(setFilterValueInWidget, ({ key, widgetId }, { dispatch, getState }) => {
  const { currentFilters, globalFilters = [] } = getState().widgets?.[widgetId] ?? {};
  const lastSeen = globalFilters
    .filter((followed) => currentFilters && ![key, 'startTime', 'endTime'].includes(followed))
    .map((followed) => [followed, currentFilters?.[followed]]);
  dispatch(
    getData({ ...getCurrentFilterBasedOnWidget(widgetId), ...Object.fromEntries(lastSeen) }, widgetId),
  );
});
