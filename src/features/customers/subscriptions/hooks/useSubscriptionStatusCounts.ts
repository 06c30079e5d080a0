import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getSubscriptionsCount, selectCount, selectIsListingCountLoading } from '../state/subscriptions';
import { useWhenNewlySet } from './useWhenNewlySet';

/** Fetches how many subscriptions the current account has in each status. */
export function useSubscriptionStatusCounts() {
  const dispatch = useDispatch();
  const accountId = useCurrentAccountIdInConfig();
  const count = useSelector(selectCount);
  const isLoading = useSelector(selectIsListingCountLoading);

  useEffect(() => {
    if (accountId) dispatch(getSubscriptionsCount({ accountId }));
  }, [accountId, dispatch]);
  useWhenNewlySet(useStateAtPath('subscriptions.changes'), () =>
    dispatch(getSubscriptionsCount({ accountId })),
  );

  const data = count.accountId === accountId ? count.data : null;
  return { countList: data ?? [], isCountRealLoading: isLoading };
}
