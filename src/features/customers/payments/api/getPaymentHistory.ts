import { dropNulls } from '@/core/http/dropNulls';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import type { PaymentRow } from '../types';

export async function getPaymentHistory(zohoCustomerId: string, signal?: AbortSignal) {
  const answer = await getOwn<ResponseEnvelope<PaymentRow[] | null>>(
    pathOf`finance/customerpayments/history/${zohoCustomerId}`,
    {},
    { signal },
  );
  const payments = dropNulls(answer.result);
  return {
    ...answer,
    result: payments?.map((payment) => ({ ...payment, invoices: dropNulls(payment.invoices) })),
  };
}
