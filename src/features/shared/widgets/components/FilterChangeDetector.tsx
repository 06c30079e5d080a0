import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { widgetTopicRegistry } from '@/features/services/realtime/widgetTopicRegistry';
import { compareFilters, pickFollowed } from '../compareFilters';
import { useWidgetKey } from '../hooks/useWidgetKey';
import { getData, pushMoreData, setCurrentFilters } from '../state/actions';
import type { FollowedFilters, WatchConfig } from '../types';

interface Props extends WatchConfig {
  widgetId: string;
  globalFilters?: readonly string[];
  /** Followed in place of the applied filters. */
  filtersOverride?: FollowedFilters;
}

const NO_FILTERS: FollowedFilters = {};

/** Draws nothing: fetches its widget whenever the query, the grouping or a followed filter has changed. */
export function FilterChangeDetector({
  widgetId,
  globalFilters = [],
  filtersOverride,
  current,
  refreshInterval,
  topicGenerator,
  messageProcessStrategy,
  dedupeStrategy,
}: Props) {
  const store = useStore<AppState>();
  const filters = useSelector(
    (state: AppState): FollowedFilters => filtersOverride ?? state.filters ?? NO_FILTERS,
  );
  const initialized = useWidgetKey(widgetId, 'initialized');
  const query = useWidgetKey(widgetId, 'query');
  const groupByCriteria = useWidgetKey(widgetId, 'groupByCriteria');
  const seenCriteria = useRef(groupByCriteria);

  const checkAndGetData = useEffectEvent((alwaysFetch: boolean) => {
    if (!initialized) return;
    // As it is now, not as it was drawn: the check before this one may have recorded the filters a moment ago.
    const { currentFilters: recorded, data } = store.getState().widgets?.[widgetId] ?? {};
    widgetTopicRegistry.unsubscribeAll(widgetId);
    widgetTopicRegistry.subscribeAll(topicGenerator?.(filters), widgetId);
    if (!recorded && data) {
      // Its screen has fetched it already.
      store.dispatch(setCurrentFilters(pickFollowed(globalFilters, filters), widgetId));
      return;
    }
    const { next, hasChanged } = compareFilters({
      keys: globalFilters,
      filters,
      followsPeriod: !current,
      recorded,
    });
    if (alwaysFetch || hasChanged || !shallowEqual(groupByCriteria, seenCriteria.current)) {
      store.dispatch(getData(next, widgetId, { filterChanged: true }));
    }
    store.dispatch(setCurrentFilters(next, widgetId));
    seenCriteria.current = groupByCriteria;
  });

  // Before the screen is painted, or the answer to the old filters would show under the new ones for a frame.
  // In this order a mount gives one request: the second check finds what the first has recorded.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new query is the event
  useLayoutEffect(() => checkAndGetData(true), [query]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of one of these is the event
  useLayoutEffect(() => checkAndGetData(false), [initialized, filters, widgetId, groupByCriteria]);

  useEffect(() => () => widgetTopicRegistry.unsubscribeAll(widgetId), [widgetId]);

  useEffect(() => {
    if (!messageProcessStrategy) return;
    widgetTopicRegistry.setHandler(widgetId, async (topic, message) => {
      store.dispatch(pushMoreData(await messageProcessStrategy(topic, message), 0, widgetId, dedupeStrategy));
    });
  }, [store, widgetId, messageProcessStrategy, dedupeStrategy]);

  const refresh = useEffectEvent(() => {
    const recorded = store.getState().widgets?.[widgetId]?.currentFilters;
    store.dispatch(getData(recorded, widgetId, { filterChanged: false, loading: false }));
  });

  useEffect(() => {
    if (!refreshInterval) return;
    const timer = setInterval(() => refresh(), refreshInterval);
    return () => clearInterval(timer);
  }, [refreshInterval]);

  return null;
}
