import type { Store } from '@reduxjs/toolkit';
import type { AppState } from '@/core/store/appState';
import { getData, setAllFilters, setData } from './state/actions';
import type { FilterValues } from './types';

/** Sets several local filters of a widget with one fetch. A widget that isn't set up yet fetches when it is. */
export function setWidgetFilters(store: Store<AppState>, widgetId: string, values: FilterValues): void {
  const record = store.getState().widgets?.[widgetId];
  store.dispatch(setAllFilters(values, widgetId));
  if (!record?.initialized) return;
  // A failed fetch leaves the data before it standing, which must never be another account's.
  const { currentAccountId } = record.filters;
  if ((values.currentAccountId ?? currentAccountId) !== currentAccountId)
    store.dispatch(setData({}, widgetId));
  store.dispatch(getData({}, widgetId));
}
