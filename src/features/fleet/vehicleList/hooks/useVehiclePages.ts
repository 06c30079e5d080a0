import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useOnReconnect } from '@/core/shared/useOnReconnect';
import type { AppState } from '@/core/store/appState';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useWhenNewlySet } from '@/features/customers/subscriptions/hooks/useWhenNewlySet';
import { getDebounceVehicleList, getVehicleStateCount } from '@/features/data/vehicle/state/actions/list';
import { getMissingCatalogues } from '../catalogues';
import { useVehicleListContext } from '../components/VehicleListContext';
import { getVehicleStateArray } from '../vehicleStates';
import type { ListQuery } from './useListQuery';
import { useListRouteParams } from './useListRouteParams';

/** A reset, unlike a request, leaves an empty paging behind. */
const selectIsReset = ({ vehicle }: AppState) =>
  Boolean(vehicle?.vehicleList.loading) && vehicle?.vehicleList.paging?.psize === 0;

/** Only a failure leaves a paging without a page. */
export const selectHasFailed = ({ vehicle }: AppState) => {
  const paging = vehicle?.vehicleList.paging;
  return paging !== undefined && paging.pnum === undefined;
};

/** Keeps the stored list and its counts in step with the query, the search and the chips. */
export function useVehiclePages(
  { getVehicleListpayload, countOptions }: ListQuery,
  onFetch: (page: number) => void,
) {
  const dispatch = useDispatch();
  const store = useStore<AppState>();
  const { selectedState, searchText } = useVehicleListContext();
  const count = useListRouteParams()?.count;
  const isLoading = Boolean(useStateAtPath('vehicle.vehicleList.loading'));
  const paging = useStateAtPath('vehicle.vehicleList.paging');
  const hasFailed = useSelector(selectHasFailed) && !isLoading;
  const isReset = useSelector(selectIsReset);
  const lastPage = useRef(1);
  const isFirstPageOut = useRef(false);
  const [isRefreshing, setRefreshing] = useState(false);

  const fetchCounts = () => void dispatch(getVehicleStateCount(countOptions));
  const fetchMissingCatalogues = () => getMissingCatalogues(store.getState()).forEach(dispatch);

  const fetchPage = (page: number) => {
    if (page > 1) fetchCounts();
    else fetchMissingCatalogues();
    lastPage.current = page;
    isFirstPageOut.current = page === 1;
    dispatch(
      getDebounceVehicleList({
        ...getVehicleListpayload,
        ...(selectedState.includes('ALL') ? {} : { state: getVehicleStateArray(selectedState) }),
        ...(searchText ? { query: searchText.trim() } : {}),
        ...(page > 1 ? { pnum: page, append: true } : {}),
      }),
    );
    setRefreshing(false);
    onFetch(page);
  };

  const fetchCountsNow = useEffectEvent(fetchCounts);
  const fetchPageNow = useEffectEvent(fetchPage);

  // The order matters: the last effect relies on what the others did in the same drawing.
  useEffect(() => {
    if (isLoading) return;
    isFirstPageOut.current = false;
    setRefreshing(false);
  }, [isLoading]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these is a reason to begin anew
  useEffect(() => fetchPageNow(1), [getVehicleListpayload, countOptions, selectedState, searchText, count]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: other options are the reason to ask
  useEffect(() => fetchCountsNow(), [countOptions]);

  // Whoever empties the list wants it fetched anew, also where nothing else has changed.
  useEffect(() => {
    if (isReset && !isFirstPageOut.current) fetchPageNow(1);
  }, [isReset]);

  useOnReconnect(() => {
    fetchMissingCatalogues();
    if (selectHasFailed(store.getState()) && !isLoading) fetchPage(lastPage.current);
  });

  const reloadAll = () => {
    fetchCounts();
    fetchPage(1);
  };
  useWhenNewlySet(useStateAtPath('subscriptions.changes'), reloadAll);

  return {
    isLoading,
    /** Pulled down, and the answer is still out. */
    isRefreshing,
    reloadList: () => fetchPage(1),
    reloadAll,
    refresh: () => {
      reloadAll();
      setRefreshing(true);
    },
    /** Given after a failed request only: asks for the same page again. */
    tryAgain: hasFailed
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
