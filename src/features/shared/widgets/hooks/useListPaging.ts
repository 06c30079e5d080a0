import { useRef } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { setData } from '../state/actions';
import { resultOf } from '../state/widgets';
import { useRepeatFetch } from './useRepeatFetch';

interface PagingOptions {
  widgetId: string;
  isPaged: boolean;
  anotherWidgetRefreshId?: string;
}

/**
 * Further pages and reloads of a widget's list. Each page needs a scroll of its own: the list reports its end anew
 * whenever its placeholders go, and would ask for empty pages for ever.
 */
export function useListPaging({ widgetId, isPaged, anotherWidgetRefreshId }: PagingOptions) {
  const store = useStore<AppState>();
  const hasScrolled = useRef(false);
  /** The data whose end was in reach before any scroll: the list won't report that end again. */
  const endedData = useRef<unknown>(null);
  const { fetchAgain, fetchPage } = useRepeatFetch(widgetId, anotherWidgetRefreshId);
  const readRecord = () => store.getState().widgets?.[widgetId];

  const onEndReached = () => {
    const record = readRecord();
    if (!isPaged || !record?.data || record.fetchingData) return;
    // A reload that failed has left no page to follow.
    if (record.query && !resultOf(record.data).output) return;
    endedData.current = hasScrolled.current ? null : record.data;
    if (!hasScrolled.current) return;
    hasScrolled.current = false;
    const paging = record.query ? resultOf(record.data).paging : record.paging;
    fetchPage((paging?.pnum || 1) + 1);
  };

  const onScroll = () => {
    hasScrolled.current = true;
    if (endedData.current === readRecord()?.data) onEndReached();
  };

  const reload = () => {
    hasScrolled.current = false;
    store.dispatch(setData({}, widgetId));
    fetchAgain();
  };

  return { onEndReached, onScroll, reload };
}
