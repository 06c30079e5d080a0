import { getConfig } from '@/core/config/configStore';
import { type ResponseEnvelope, requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { pathOf } from '@/core/http/pathOf';
import type { PaymentRow } from '../types';

export async function getPaymentHistory(zohoCustomerId: string, signal?: AbortSignal) {
  const { baseUrl, token, accountId } = getConfig();
  const url = baseUrl + pathOf`finance/customerpayments/history/${zohoCustomerId}`;
  return requireSuccess(
    await httpGet<ResponseEnvelope<PaymentRow[] | null>>(url, { token, accountId, signal }),
  );
}
