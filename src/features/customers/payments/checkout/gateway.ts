import { isOrtexBuild } from '@/core/env/variants';
import type { CheckoutAnswer, CheckoutOptions } from '@/platform/payments/types';
import { getLogos } from '@/ui/media/logos';
import type { GatewayOrder, ZohoCustomer } from '../types';

/** In the estimate's currency, with tax. */
const ONLINE_PAYMENT_LIMIT = 500_000;

const PAYEE = isOrtexBuild
  ? { name: 'Rudvalen Ortex', color: '#eb2e36' }
  : { name: 'Marsolv Lab Pvt. Ltd.', color: '#2185D0' };

export const isPayableOnline = (amount: number) => amount !== 0 && amount <= ONLINE_PAYMENT_LIMIT;

export function getCheckoutOptions(
  amount: number,
  order: GatewayOrder,
  customer: ZohoCustomer | null,
): CheckoutOptions {
  const { currency_code, email, mobile: contact, contact_name: name } = customer ?? {};
  const logo = getLogos().small;
  return {
    description: 'Subscription Renewal',
    currency: currency_code || 'INR',
    name: PAYEE.name,
    modal: { confirm_close: true },
    send_sms_hash: true,
    allow_rotation: false,
    config: { display: { language: 'en' } },
    image: typeof logo === 'number' ? undefined : logo.uri,
    amount,
    order_id: order.orderId,
    key: order.keyId,
    ...(email && contact && name ? { prefill: { email, contact, name } } : {}),
    theme: { color: PAYEE.color },
  };
}

export const isRazorpayResponseSuccessful = (
  answer?: CheckoutAnswer | null,
): answer is Record<keyof CheckoutAnswer, string> =>
  Boolean(answer?.razorpay_signature && answer.razorpay_order_id && answer.razorpay_payment_id);
