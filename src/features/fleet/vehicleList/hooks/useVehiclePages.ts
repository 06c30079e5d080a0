import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useOnReconnect } from '@/core/shared/useOnReconnect';
import type { AppState } from '@/core/store/appState';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useWhenNewlySet } from '@/features/customers/subscriptions/hooks/useWhenNewlySet';
import { getDebounceVehicleList, getVehicleStateCount } from '@/features/data/vehicle/state/actions/list';
import { selectListPhase } from '@/features/data/vehicle/state/selectListPhase';
import { getMissingCatalogues } from '../catalogues';
import { useVehicleListContext } from '../components/VehicleListContext';
import { getVehicleStateArray } from '../vehicleStates';
import type { ListQuery } from './useListQuery';
import { useListRouteParams } from './useListRouteParams';

/** Keeps the stored list and its counts in step with the query, the search and the chips. */
export function useVehiclePages(
  { getVehicleListpayload, countOptions }: ListQuery,
  onFetch: (page: number) => void,
) {
  const dispatch = useDispatch();
  const store = useStore<AppState>();
  const { selectedState, searchText } = useVehicleListContext();
  const count = useListRouteParams()?.count;
  const phase = useSelector(selectListPhase);
  const isLoading = phase === 'reset' || phase === 'loading';
  const paging = useStateAtPath('vehicle.vehicleList.paging');
  const lastPage = useRef(1);
  const [isPulledDown, setPulledDown] = useState(false);

  const fetchCounts = () => void dispatch(getVehicleStateCount(countOptions));
  const fetchMissingCatalogues = useCallback(
    () => getMissingCatalogues(store.getState()).forEach(dispatch),
    [store, dispatch],
  );

  const fetchPage = (page: number) => {
    if (page > 1) fetchCounts();
    else fetchMissingCatalogues();
    lastPage.current = page;
    dispatch(
      getDebounceVehicleList({
        ...getVehicleListpayload,
        ...(selectedState.includes('ALL') ? {} : { state: getVehicleStateArray(selectedState) }),
        ...(searchText ? { query: searchText.trim() } : {}),
        ...(page > 1 ? { pnum: page, append: true } : {}),
      }),
    );
    setPulledDown(false);
    onFetch(page);
  };

  const fetchCountsNow = useEffectEvent(fetchCounts);
  const fetchPageNow = useEffectEvent(fetchPage);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these is a reason to begin anew
  useEffect(() => fetchPageNow(1), [getVehicleListpayload, countOptions, selectedState, searchText, count]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: other options are the reason to ask
  useEffect(() => fetchCountsNow(), [countOptions]);

  // When another screen has emptied the list, fetch it anew, even if the query is still the same.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the store knows whether a request has left meanwhile
  useEffect(() => {
    if (selectListPhase(store.getState()) === 'reset') fetchPageNow(1);
  }, [phase, store]);

  // When the list is left, ask again for catalogues that failed: the next page needs them, or it shows a gas truck's
  // kilograms as litres.
  useFocusEffect(useCallback(() => fetchMissingCatalogues, [fetchMissingCatalogues]));

  useOnReconnect(() => {
    fetchMissingCatalogues();
    if (phase === 'failed') fetchPage(lastPage.current);
  });

  const reloadAll = () => {
    fetchCounts();
    fetchPage(1);
  };
  useWhenNewlySet(useStateAtPath('subscriptions.changes'), reloadAll);

  return {
    phase,
    isLoading,
    /** Pulled down, and the answer is still out. */
    isRefreshing: isPulledDown && isLoading,
    reloadAll,
    refresh: () => {
      reloadAll();
      setPulledDown(true);
    },
    /** Given after a failed request only: asks for the same page again. */
    tryAgain:
      phase === 'failed'
        ? () => {
            fetchCounts();
            fetchPage(lastPage.current);
          }
        : undefined,
    /** A failed page leaves no paging, so that the list's end asks for no further one. */
    fetchNextPage: () => {
      const { pnum = 0, pages = 0 } = paging ?? {};
      if (pnum < pages) fetchPage(pnum + 1);
    },
  };
}
