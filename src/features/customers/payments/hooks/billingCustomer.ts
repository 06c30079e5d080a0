import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { navigate } from '@/core/navigation/navigation';
import type { AppState } from '@/core/store/appState';
import { useOwnAccountValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useBillingCustomerId } from '@/features/customers/subscriptions/hooks/paymentAccess';
import { useWhenNewlySet } from '@/features/customers/subscriptions/hooks/useWhenNewlySet';
import { accountList } from '@/features/data/accountList/state/accountList';
import { getAccountZohoDetails } from '../state/zohoCustomers';

/**
 * The current account's record names its billing customer. Without one it is read anew: it may have failed to load, or be
 * older than the customer, who can take long to be made.
 */
export function useBillingAccount() {
  const dispatch = useDispatch();
  const accountId = useCurrentAccountIdInConfig();
  const customerId = useBillingCustomerId();
  const isKnown = Boolean(useOwnAccountValue('id'));
  const isFetching = useStateAtPath('accountList.fetching') ?? false;
  const loadAccount = useCallback(() => {
    if (accountId && !customerId)
      dispatch(accountList({ accountId, refreshAccountState: true, getCheckedInUser: true }));
  }, [accountId, customerId, dispatch]);
  // Ask before the first paint, which would otherwise tell of a failure.
  useLayoutEffect(loadAccount, [loadAccount]);
  return { customerId, loadAccount, isLoading: !isKnown && isFetching, hasFailed: !isKnown && !isFetching };
}

/** Fetches the current account's billing customer at every focus, and so after an edit. Gives a way to try again. */
export function useCurrentAccountZohoDetails(): () => void {
  const store = useStore<AppState>();
  const navigation = useNavigation();
  const { customerId: id } = useBillingAccount();
  const load = useCallback(() => {
    if (id) store.dispatch(getAccountZohoDetails({ customerIds: [id] }));
  }, [id, store]);
  useFocusEffect(load);

  // An edit may be left while it is under way. The estimate has the old details, and is raised anew as after any other.
  const accountId = useCurrentAccountIdInConfig();
  const edited = useStateAtPath('accountKyc.result');
  useWhenNewlySet(edited, () => {
    const isOutdated = edited?.id === accountId && !store.getState().payments?.loading;
    if (isOutdated && navigation.isFocused()) navigate('KycSuccessScreen', { isZohoUpdate: true });
    else load();
  });
  return load;
}

export function useCurrentAccountZohoData() {
  const id = useBillingCustomerId();
  const { result, loaded, error } = useStateAtPath('zohoCustomers') ?? {};
  if (!id) return { zohoDetails: null, loading: false, error: null };
  // The first render comes before the request, and counts as waiting too.
  return { zohoDetails: result?.[id] ?? null, loading: !loaded && !error, error };
}
