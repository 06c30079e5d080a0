import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { usePagination } from '@/core/shared/usePagination';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { accountListQuery } from '../api/getSubscriptionList';
import { getSubscriptions, getSubscriptionsCount, selectCount, selectSubsList } from '../state/subscriptions';
import { useSubsContext } from './useSubsContext';
import { useWhenNewlySet } from './useWhenNewlySet';

const PAGE_SIZE = 10;

/** Keeps the stored list in step with the account, the chips and what the menu's dialogs have changed. */
export function useSubsList() {
  const dispatch = useDispatch();
  const accountId = useCurrentAccountIdInConfig();
  const { selectedLabels } = useSubsContext();
  const list = useSelector(selectSubsList);
  const haveCountsFailed = Boolean(useSelector(selectCount).error);

  const getPage = (pnum: number) =>
    getSubscriptions({ ...accountListQuery(accountId), psize: PAGE_SIZE, status: selectedLabels, pnum });
  const reloadList = () => {
    if (accountId) dispatch(getPage(1));
  };
  const reloadNow = useEffectEvent(reloadList);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these is a reason to begin anew
  useEffect(() => reloadNow(), [accountId, selectedLabels]);
  useWhenNewlySet(useStateAtPath('subscriptions.changes'), reloadList);

  const { onEndReached, tryAgain } = usePagination({
    pagingKey: 'subscriptions.subsList.paging',
    loadingKey: 'subscriptions.subsList.loading',
    actionOnEndReached: getPage,
    reload: reloadList,
  });

  // The first render for an account comes before its request.
  const isAsked = list.accountIds === accountId;
  const data = isAsked ? list.data : null;
  const loading = list.loading || (Boolean(accountId) && !isAsked);
  const reloadFailedCounts = () => {
    if (haveCountsFailed) dispatch(getSubscriptionsCount({ accountId }));
  };
  const refresh = () => {
    reloadList();
    reloadFailedCounts();
  };
  const tryAllAgain = () => {
    tryAgain();
    reloadFailedCounts();
  };
  return {
    data,
    loading,
    showEmptyImage: !loading && !data?.length,
    refresh,
    onEndReached,
    /** Given after a failed request only. */
    onTryAgain: !loading && list.error ? tryAllAgain : undefined,
  };
}
