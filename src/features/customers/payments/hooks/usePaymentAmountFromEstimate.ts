import { useStateAtPath } from '@/core/store/useStateAtPath';

/** What is confirmed, charged and acknowledged: the raised estimate's total, untouched. */
export function usePaymentAmountFromEstimate() {
  const estimate = useStateAtPath('raiseInvoice.result');
  return {
    amount: Number(estimate?.total ?? 0),
    invoiceID: estimate?.estimate_number ?? '',
    symbol: estimate?.currency_symbol,
  };
}
