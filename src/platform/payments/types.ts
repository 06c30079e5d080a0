export interface CheckoutOptions {
  description: string;
  currency: string;
  /** Of the payee. */
  name: string;
  modal: { confirm_close: boolean };
  send_sms_hash: boolean;
  allow_rotation: boolean;
  config: { display: { language: string } };
  /** Address of the payee's logo. */
  image?: string;
  /**
   * The number that the order was made for, in whole currency units and unrounded. What is charged is the order's
   * amount, which the back end has given to the gateway.
   */
  amount: number;
  order_id: string;
  /** The gateway's public key for this order. */
  key: string;
  prefill?: { email: string; contact: string; name: string };
  theme: { color: string };
}

export interface CheckoutAnswer {
  razorpay_signature?: string | null;
  razorpay_order_id?: string | null;
  razorpay_payment_id?: string | null;
}

/** Shows the gateway's checkout over the app. Rejects when the payment fails or the checkout is closed. */
export type OpenCheckout = (options: CheckoutOptions) => Promise<CheckoutAnswer>;
