import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useBillingCustomerId } from '@/features/customers/subscriptions/hooks/paymentAccess';
import { useWhenNewlySet } from '@/features/customers/subscriptions/hooks/useWhenNewlySet';
import { getAccountZohoDetails } from '../state/zohoCustomers';

/** Fetches the current account's billing customer at every focus, and so after an edit. Gives a way to try again. */
export function useCurrentAccountZohoDetails(): () => void {
  const store = useStore<AppState>();
  const id = useBillingCustomerId();
  const load = useCallback(() => {
    const { payments, zohoCustomers } = store.getState();
    // Loading them anew would take the payment that is under way off the screen.
    const isPaying = payments?.loading && id && zohoCustomers?.result?.[id];
    if (id && !isPaying) store.dispatch(getAccountZohoDetails({ customerIds: [id] }));
  }, [id, store]);
  useFocusEffect(load);
  // An edit may be left while it is under way.
  useWhenNewlySet(useStateAtPath('accountKyc.result'), load);
  return load;
}

export function useCurrentAccountZohoData() {
  const id = useBillingCustomerId();
  const { result, loaded, error } = useStateAtPath('zohoCustomers') ?? {};
  if (!id) return { zohoDetails: null, loading: false, error: null };
  // The first render comes before the request, and counts as waiting too.
  return { zohoDetails: result?.[id] ?? null, loading: !loaded && !error, error };
}
