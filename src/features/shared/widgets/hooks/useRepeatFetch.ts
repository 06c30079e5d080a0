import { useStore } from 'react-redux';
import { getCurrentFilterBasedOnWidget, getCurrentFiltersInWidget } from '@/core/store/accessors';
import type { AppState } from '@/core/store/appState';
import { repeatLastFetch } from '../state/actions';

/** A widget's last request once more: from its first page, and then with its companion's, or for a further page. */
export function useRepeatFetch(widgetId: string, anotherWidgetRefreshId?: string) {
  const store = useStore<AppState>();

  const repeat = (id: string, pnum?: number) => {
    const filters = { ...getCurrentFilterBasedOnWidget(id), ...getCurrentFiltersInWidget(id) };
    store.dispatch(repeatLastFetch(id, filters, pnum));
  };
  const fetchAgain = () => {
    if (anotherWidgetRefreshId && store.getState().widgets?.[anotherWidgetRefreshId])
      repeat(anotherWidgetRefreshId);
    repeat(widgetId);
  };
  return { fetchAgain, fetchPage: (pnum: number) => repeat(widgetId, pnum) };
}
