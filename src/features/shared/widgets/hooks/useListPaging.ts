import { useRef } from 'react';
import { useStore } from 'react-redux';
import { getCurrentFilterBasedOnWidget, getCurrentFiltersInWidget } from '@/core/store/accessors';
import type { AppState } from '@/core/store/appState';
import { repeatLastFetch, setData } from '../state/actions';
import { resultOf } from '../state/widgets';

interface PagingOptions {
  widgetId: string;
  isPaged: boolean;
  anotherWidgetRefreshId?: string;
}

const filtersOf = (widgetId: string) => ({
  ...getCurrentFilterBasedOnWidget(widgetId),
  ...getCurrentFiltersInWidget(widgetId),
});

/**
 * Further pages and reloads of a widget's list. Each page needs a scroll of its own: the list reports its end anew
 * whenever its placeholders go, and would ask for empty pages for ever.
 */
export function useListPaging({ widgetId, isPaged, anotherWidgetRefreshId }: PagingOptions) {
  const store = useStore<AppState>();
  const hasScrolled = useRef(false);
  /** The data whose end was in reach before any scroll: the list won't report that end again. */
  const endedData = useRef<unknown>(null);
  /** The data whose next page was asked for last. */
  const pagedData = useRef<unknown>(null);
  const readRecord = (id: string) => store.getState().widgets?.[id];

  const onEndReached = () => {
    const record = readRecord(widgetId);
    if (!isPaged || !record?.data || record.fetchingData) return;
    // A failed first page leaves the rows of other filters standing, which no page may follow.
    if (record.error && pagedData.current !== record.data) return;
    endedData.current = hasScrolled.current ? null : record.data;
    if (!hasScrolled.current) return;
    hasScrolled.current = false;
    pagedData.current = record.data;
    const paging = record.query ? resultOf(record.data).paging : record.paging;
    store.dispatch(repeatLastFetch(widgetId, filtersOf(widgetId), (paging?.pnum || 1) + 1));
  };

  const onScroll = () => {
    hasScrolled.current = true;
    if (endedData.current === readRecord(widgetId)?.data) onEndReached();
  };

  const reload = () => {
    hasScrolled.current = false;
    if (anotherWidgetRefreshId && readRecord(anotherWidgetRefreshId)) {
      store.dispatch(repeatLastFetch(anotherWidgetRefreshId, filtersOf(anotherWidgetRefreshId)));
    }
    store.dispatch(setData({}, widgetId));
    store.dispatch(repeatLastFetch(widgetId, filtersOf(widgetId)));
  };

  return { onEndReached, onScroll, reload };
}
