import type { AppState } from '@/core/store/appState';
import { latest, latestPer } from '@/core/store/workers';
import { getSubscriptionCount } from '../api/getSubscriptionCount';
import { getSubscriptionListAPI } from '../api/getSubscriptionList';
import {
  getSearchItems,
  getSearchItemsFailed,
  getSearchItemsSuccess,
  getSubscriptions,
  getSubscriptionsCount,
  getSubscriptionsCountFailed,
  getSubscriptionsCountSuccess,
  getSubscriptionsFailed,
  getSubscriptionsSuccess,
  selectCount,
} from '../state/subscriptions';
import {
  getVehicleSelect,
  getVehicleSelectFailed,
  getVehicleSelectSuccess,
  type RenewalCounts,
  type RenewalList,
  refreshVehicleSelect,
  setSelectedIds,
  setSubscriptionCount,
} from '../state/vehicleSelect';
import { isRenewable } from '../statuses';
import { getItemId, isCancelled } from '../subscriptionItem';
import type { SubscriptionItem, SubscriptionStatus, SubscriptionStatusCount } from '../types';

function toRenewalCounts(counts: readonly SubscriptionStatusCount[]): RenewalCounts {
  const countOf = (wanted: SubscriptionStatus) =>
    Number(counts.find(({ status }) => status === wanted)?.count) || 0;
  const [safeCustody, suspended] = [countOf('inactive'), countOf('suspended')];
  return {
    due: countOf('due'),
    overdue: countOf('overdue'),
    ...(safeCustody > 0 && { safeCustody }),
    ...(suspended > 0 && { suspended }),
  };
}

const getRenewableIds = (list: SubscriptionItem[]) =>
  list.flatMap((item) => (isRenewable(item.status) && getItemId(item)) || []);

/**
 * A subscription that has been cancelled, or is being cancelled, isn't selected by itself: nobody is to pay for it
 * unasked. It can still be ticked.
 */
function toSubscriptionsMap(list: SubscriptionItem[], { subscriptions }: AppState): RenewalList {
  const cancelled = new Set([
    ...list.filter(isCancelled).map(getItemId),
    ...(subscriptions?.askedToCancel ?? []),
  ]);
  return { subscriptionIds: getRenewableIds(list).filter((id) => !cancelled.has(id)), list };
}

const fetchCounts = latestPer(
  ({ payload }) => Boolean(payload.useForSelection),
  getSubscriptionsCount,
  async ({ payload }, { dispatch, getState, signal }) => {
    const outcome = await getSubscriptionCount(payload, signal).then(
      ({ result }) =>
        payload.useForSelection && result?.length
          ? setSubscriptionCount(toRenewalCounts(result))
          : getSubscriptionsCountSuccess(result ?? []),
      getSubscriptionsCountFailed,
    );
    // Drop this answer if the counts of another account have been asked for since, for the list or for a renewal.
    if (selectCount(getState()).accountId === payload.accountId) dispatch(outcome);
  },
);

const fetchPage = latest(getSubscriptions, async ({ payload }, { dispatch, signal }) => {
  try {
    const { result, paging } = await getSubscriptionListAPI(payload, signal);
    dispatch(getSubscriptionsSuccess({ data: result, paging }));
  } catch (error) {
    dispatch(getSubscriptionsFailed(error));
  }
});

const fetchRenewalList = latest(getVehicleSelect, async ({ payload }, { dispatch, getState, signal }) => {
  try {
    const { result } = await getSubscriptionListAPI(payload, signal);
    const renewal = toSubscriptionsMap(result ?? [], getState());
    dispatch(getVehicleSelectSuccess(renewal));
    dispatch(setSelectedIds(renewal.subscriptionIds));
  } catch (error) {
    dispatch(getVehicleSelectFailed(error));
  }
});

/** What was unticked stays so, and nothing stays ticked that has been cancelled or paid since. */
const refreshRenewalList = latest(
  refreshVehicleSelect,
  async ({ payload }, { dispatch, getState, signal }) => {
    const held = getState().vehicleSelect?.result;
    // The first answer is still on its way, and may be outdated when it comes: ask again.
    if (!held) return void dispatch(getVehicleSelect(payload));
    const answer = await getSubscriptionListAPI(payload, signal).catch(() => undefined);
    const { result, selectedIds = [] } = getState().vehicleSelect ?? {};
    if (!answer || result !== held) return;
    const renewal = toSubscriptionsMap(answer.result ?? [], getState());
    const renewable = getRenewableIds(renewal.list);
    const gone = held.subscriptionIds.filter((id) => !renewal.subscriptionIds.includes(id));
    const kept = selectedIds.filter((id) => renewable.includes(id) && !gone.includes(id));
    dispatch(getVehicleSelectSuccess(renewal));
    // Setting the same selection anew would drop the estimate that is being raised for it.
    if (kept.length < selectedIds.length) dispatch(setSelectedIds(kept));
  },
);

const fetchSearchItems = latest(getSearchItems, async ({ payload }, { dispatch, signal }) => {
  try {
    dispatch(getSearchItemsSuccess({ data: (await getSubscriptionListAPI(payload, signal)).result }));
  } catch (error) {
    dispatch(getSearchItemsFailed(error));
  }
});

export const listWorkers = [fetchCounts, fetchPage, fetchRenewalList, refreshRenewalList, fetchSearchItems];
