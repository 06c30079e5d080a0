import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { pathOf } from '@/core/http/pathOf';
import type { PaymentRow } from '../types';

export async function getPaymentHistory(zohoCustomerId: string, signal?: AbortSignal) {
  return getOwn<ResponseEnvelope<PaymentRow[] | null>>(
    pathOf`finance/customerpayments/history/${zohoCustomerId}`,
    {},
    { signal },
  );
}
