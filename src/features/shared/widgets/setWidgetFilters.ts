import type { Store } from '@reduxjs/toolkit';
import type { AppState } from '@/core/store/appState';
import { getData, setAllFilters } from './state/actions';
import type { FilterValues } from './types';

/** Sets several local filters of a widget with one fetch. A widget that isn't set up yet fetches when it is. */
export function setWidgetFilters(store: Store<AppState>, widgetId: string, values: FilterValues): void {
  store.dispatch(setAllFilters(values, widgetId));
  if (store.getState().widgets?.[widgetId]?.initialized) store.dispatch(getData({}, widgetId));
}
