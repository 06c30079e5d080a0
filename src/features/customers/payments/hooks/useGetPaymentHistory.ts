import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useBillingCustomerId } from '@/features/customers/subscriptions/hooks/paymentAccess';
import { getPaymentHistory } from '../state/paymentsHistory';

/** The payments of the current account's billing customer, never those that the store holds of another. */
export function useGetPaymentHistory() {
  const dispatch = useDispatch();
  const zohoCustomerId = useBillingCustomerId();
  const history = useStateAtPath('paymentsHistory');

  const loadPaymentHistory = useCallback(() => {
    if (zohoCustomerId) dispatch(getPaymentHistory({ zohoCustomerId }));
  }, [zohoCustomerId, dispatch]);
  useEffect(loadPaymentHistory, [loadPaymentHistory]);

  const own = zohoCustomerId && history?.zohoCustomerId === zohoCustomerId ? history : undefined;
  return {
    loadPaymentHistory,
    refreshing: own?.loading ?? Boolean(zohoCustomerId),
    hasFailed: Boolean(own?.error),
    list: own?.result,
  };
}
