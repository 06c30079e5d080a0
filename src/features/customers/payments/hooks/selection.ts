import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useBeforeRemove } from '@/core/navigation/useBeforeRemove';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { accountListQuery } from '@/features/customers/subscriptions/api/getSubscriptionList';
import { useWhenNewlySet } from '@/features/customers/subscriptions/hooks/useWhenNewlySet';
import { resetRaiseInvoice } from '@/features/customers/subscriptions/state/raiseInvoice';
import { getSubscriptionsCount } from '@/features/customers/subscriptions/state/subscriptions';
import {
  getVehicleSelect,
  refreshVehicleSelect,
  resetSelectState,
  setCurrentFilterStatus,
  setSearchText,
  setSelectedIds,
} from '@/features/customers/subscriptions/state/vehicleSelect';
import type { SubscriptionStatus } from '@/features/customers/subscriptions/types';
import { getPlanSummary } from '../renewal/costPreview';
import { countStatuses, getListedItems, withoutCustomPlans } from '../renewal/selection';

const NONE: readonly never[] = [];

/** All loaded subscriptions, also those that can't be renewed here. */
export const useRenewalList = () => useStateAtPath('vehicleSelect.result.list') ?? NONE;

const useSelection = () => useStateAtPath('vehicleSelect.selectedIds') ?? NONE;

export function useSelectedIds() {
  const dispatch = useDispatch();
  const list = useRenewalList();
  const selectedIds = useSelection();
  return {
    selectedIds,
    planSummary: getPlanSummary(list, selectedIds),
    setSelectedIds: (ids: readonly string[]) => dispatch(setSelectedIds([...ids])),
  };
}

export function useFilters() {
  const dispatch = useDispatch();
  return {
    currentFilterStatus: useStateAtPath('vehicleSelect.currentFilterStatus') ?? NONE,
    showOnlySelected: useStateAtPath('vehicleSelect.showOnlySelected') ?? false,
    setCurrentFilterStatus: (statuses: SubscriptionStatus[]) => dispatch(setCurrentFilterStatus(statuses)),
  };
}

export function useSearchText() {
  const dispatch = useDispatch();
  return {
    searchText: useStateAtPath('vehicleSelect.searchText') ?? '',
    setSearchText: (text: string) => dispatch(setSearchText(text)),
  };
}

export function useCurrentData() {
  const list = useRenewalList();
  const selectedIds = useSelection();
  const { currentFilterStatus, showOnlySelected } = useFilters();
  const { searchText } = useSearchText();
  return {
    currentDataIds: useStateAtPath('vehicleSelect.result.subscriptionIds') ?? NONE,
    filteredList: getListedItems(list, { selectedIds, showOnlySelected, searchText, currentFilterStatus }),
  };
}

export function useSubscriptionsCount() {
  const counts = useStateAtPath('vehicleSelect.counts');
  const list = useRenewalList();
  // Until the counts have come, and when they fail, the list tells.
  const countListed = (wanted: SubscriptionStatus) => list.filter(({ status }) => status === wanted).length;
  return {
    dueCount: counts?.due ?? countListed('due'),
    overdueCount: counts?.overdue ?? countListed('overdue'),
    safeCustodyCount: counts ? counts.safeCustody : countListed('inactive'),
    suspendedCount: counts ? counts.suspended : countListed('suspended'),
    ...countStatuses(list, useSelection()),
  };
}

/**
 * Asks for the current account's list and counts, and gives a function that asks again. What is on screen is read anew
 * once it may be outdated.
 */
export function useVehicleSelectData(): () => void {
  const dispatch = useDispatch();
  const accountId = useCurrentAccountIdInConfig();
  const ask = useCallback(
    (request: typeof getVehicleSelect | typeof refreshVehicleSelect) => {
      const status = ['overdue', 'due', 'inactive', 'suspended'];
      dispatch(request({ ...accountListQuery(accountId), status, renewal: true }));
      dispatch(getSubscriptionsCount({ accountId, useForSelection: true }));
    },
    [accountId, dispatch],
  );
  const load = useCallback(() => ask(getVehicleSelect), [ask]);
  useEffect(load, [load]);

  const refresh = () => ask(refreshVehicleSelect);
  // A cancellation may have been under way when the screen opened.
  useWhenNewlySet(useStateAtPath('subscriptions.changes'), refresh);
  // An estimate is refused when somebody else has renewed what is selected.
  useWhenNewlySet(useStateAtPath('raiseInvoice.error'), refresh);
  return load;
}

/** Takes custom plans out of the selection, into which the list's arrival and "Select All" put them. */
export function useCustomPlanPruning(): void {
  const dispatch = useDispatch();
  const list = useRenewalList();
  const selectedIds = useSelection();
  useEffect(() => {
    const kept = withoutCustomPlans(list, selectedIds);
    if (kept.length < selectedIds.length) dispatch(setSelectedIds(kept));
  }, [list, selectedIds, dispatch]);
}

/** Drops an estimate that is still on its way when the selection or the account changes: it isn't for what is shown. */
export function useOutdatedEstimateDropping(): void {
  const dispatch = useDispatch();
  const selectedIds = useSelection();
  const accountId = useCurrentAccountIdInConfig();
  // biome-ignore lint/correctness/useExhaustiveDependencies: their change is the occasion
  useEffect(() => void dispatch(resetRaiseInvoice()), [selectedIds, accountId, dispatch]);
}

export function useClearDataOnUnmount(): void {
  const dispatch = useDispatch();
  const mixpanel = useMixpanel();
  useBeforeRemove(() => {
    mixpanel?.track('AppV2: Subscription Select Back Action');
    dispatch(resetSelectState());
    dispatch(resetRaiseInvoice());
  });
}
