import { WAIT_LIMIT } from '@/core/http/limits';
import { pathOf } from '@/core/http/pathOf';
import type { VerificationPayload, VerifiedPayment } from '../types';
import { sendBillingRequest } from './sendBillingRequest';

export async function verifyPaymentAPI(payload: VerificationPayload) {
  const { signature, orderId, paymentId, paymentGateway = 'razorpay' } = payload;
  const result = await sendBillingRequest<VerifiedPayment>(
    pathOf`finance/payment/order/${paymentGateway}/status`,
    { body: { signature, order_id: orderId, payment_id: paymentId }, timeout: WAIT_LIMIT },
    payload,
  );
  if (!result) throw new Error('The verification has no result');
  return { result };
}
