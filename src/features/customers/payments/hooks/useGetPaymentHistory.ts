import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getPaymentHistory } from '../state/paymentsHistory';
import { useBillingAccount } from './billingCustomer';

/** The payments of the current account's billing customer, never those that the store holds of another. */
export function useGetPaymentHistory() {
  const dispatch = useDispatch();
  const { customerId: zohoCustomerId, loadAccount, ...account } = useBillingAccount();
  const history = useStateAtPath('paymentsHistory');

  const loadPaymentHistory = useCallback(() => {
    if (zohoCustomerId) dispatch(getPaymentHistory({ zohoCustomerId }));
  }, [zohoCustomerId, dispatch]);
  useEffect(loadPaymentHistory, [loadPaymentHistory]);

  const own = zohoCustomerId && history?.zohoCustomerId === zohoCustomerId ? history : undefined;
  return {
    loadPaymentHistory: zohoCustomerId ? loadPaymentHistory : loadAccount,
    refreshing: own?.loading ?? (Boolean(zohoCustomerId) || account.isLoading),
    hasFailed: Boolean(own?.error) || account.hasFailed,
    list: own?.result,
  };
}
