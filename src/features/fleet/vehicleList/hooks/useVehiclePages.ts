import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { isParentUser } from '@/core/access/users';
import { getConfig } from '@/core/config/configStore';
import { useOnReconnect } from '@/core/shared/useOnReconnect';
import type { AppState } from '@/core/store/appState';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useWhenNewlySet } from '@/features/customers/subscriptions/hooks/useWhenNewlySet';
import { accountList } from '@/features/data/accountList/state/accountList';
import { getDebounceVehicleList, getVehicleStateCount } from '@/features/data/vehicle/state/actions/list';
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

/** The account's record decides the units and the chips. Only a request that has ended can have missed it. */
function lacksOwnAccount({ accountList: held }: AppState): boolean {
  const { accountId } = getConfig();
  if (!held || !accountId) return false;
  return (held.fetched || Boolean(held.error)) && !held.hashedAccounts[accountId];
}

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
  const fetchMissingAccount = () => {
    if (!lacksOwnAccount(store.getState())) return;
    const { user, accountId } = getConfig();
    // An account that was reached through one of its vehicles may lie on any page of a parent's list.
    const chosen = isParentUser(user) && { accountId, getCheckedInUser: true };
    dispatch(accountList({ refreshAccountState: true, ...chosen }));
  };

  const fetchPage = (page: number) => {
    if (page > 1) fetchCounts();
    else fetchMissingAccount();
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
    const state = store.getState();
    fetchMissingAccount();
    if (state.vehicle?.statesCounts.error) fetchCounts();
    if (selectHasFailed(state) && !isLoading) fetchPage(lastPage.current);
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
