import { WAIT_LIMIT } from '@/core/http/limits';
import { pathOf } from '@/core/http/pathOf';
import type { GatewayOrder, OrderPayload } from '../types';
import { sendBillingRequest } from './sendBillingRequest';

export async function createPaymentOrderAPI(payload: OrderPayload): Promise<GatewayOrder> {
  const { amount, invoiceID, accountId, paymentGateway = 'razorpay' } = payload;
  const body = { amount, estimate_number: invoiceID, account_id: accountId ?? undefined };
  const order = await sendBillingRequest<Partial<Record<'status' | 'order_id' | 'key_id', string | null>>>(
    pathOf`finance/payment/order/${paymentGateway}/create`,
    { body, timeout: WAIT_LIMIT },
    payload,
  );
  if (order?.status !== 'created' || !order.order_id || !order.key_id)
    throw new Error('Error in creating order');
  return { orderId: order.order_id, keyId: order.key_id };
}
