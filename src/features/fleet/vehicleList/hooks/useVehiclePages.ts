import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getConfig } from '@/core/config/configStore';
import type { AppState } from '@/core/store/appState';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getDebounceVehicleList, getVehicleStateCount } from '@/features/data/vehicle/state/actions/list';
import { useVehicleListContext } from '../components/VehicleListContext';
import { getVehicleStateArray } from '../vehicleStates';
import type { ListQuery } from './useListQuery';
import { useListRouteParams } from './useListRouteParams';

/** A reset, unlike a request, leaves an empty paging behind. */
const selectIsReset = ({ vehicle }: AppState) =>
  Boolean(vehicle?.vehicleList.loading) && vehicle?.vehicleList.paging?.psize === 0;

/** A logout clears the person while the list is still mounted, and a request without a token would raise an alert. */
const isSignedIn = () => Boolean(getConfig().user);

/** Keeps the stored list and its counts in step with the query, the search and the chips. */
export function useVehiclePages(
  { getVehicleListpayload, countOptions }: ListQuery,
  onFetch: (page: number) => void,
) {
  const dispatch = useDispatch();
  const { selectedState, searchText } = useVehicleListContext();
  const count = useListRouteParams()?.count;
  const isLoading = Boolean(useStateAtPath('vehicle.vehicleList.loading'));
  const paging = useStateAtPath('vehicle.vehicleList.paging');
  const isReset = useSelector(selectIsReset);
  const isFirstPageOut = useRef(false);
  const [isRefreshing, setRefreshing] = useState(false);

  const fetchCounts = () => {
    if (isSignedIn()) dispatch(getVehicleStateCount(countOptions));
  };

  const fetchPage = (page: number) => {
    if (!isSignedIn()) return;
    if (page > 1) fetchCounts();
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

  const reloadAll = () => {
    fetchCounts();
    fetchPage(1);
  };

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
    /** A failed page leaves no paging, which ends the list until it is reloaded. */
    fetchNextPage: () => {
      const { pnum = 0, pages = 0 } = paging ?? {};
      if (pnum < pages) fetchPage(pnum + 1);
    },
  };
}
