import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { watchSession } from '@/core/http/sessionEra';
import { resetTo } from '@/core/navigation/navigation';
import { useBeforeRemove } from '@/core/navigation/useBeforeRemove';
import { useComeIntoSight } from '@/core/navigation/useComeIntoSight';
import type { AppState } from '@/core/store/appState';
import { useOwnAccountValue } from '@/core/store/selectors';
import { setSubscriptionStripVisbile } from '@/features/services/uiState/state/appUtils';
import { openCheckout } from '@/platform/payments';
import type { CheckoutOptions } from '@/platform/payments/types';
import { useSave } from '@/ui/controls/useSave';
import { getCheckoutOptions, isRazorpayResponseSuccessful } from '../checkout/gateway';
import { isPaymentOngoing } from '../checkout/isPaymentOngoing';
import { isRefused, readRefusal, toJsonText } from '../failures';
import { cancelPayment, createOrder, verifyPayment } from '../state/payments';
import type { GatewayOrder } from '../types';
import { startPayment } from '../workers/payment';
import { useCurrentAccountZohoData } from './billingCustomer';
import { usePaymentAmountFromEstimate } from './usePaymentAmountFromEstimate';

const PLEASE_WAIT = 'Please Wait...';
const GETTING_PAYMENT_STATUS = 'Getting Payment Status';

function describeOrderFailure(failure: unknown) {
  const { name, message } = readRefusal(failure)?.status ?? {};
  return {
    title: name === 'payment_in_progress' ? 'Payment in Progress' : 'Something went wrong',
    subtitle: message ?? 'Please try again later',
  };
}

/** The signed payment, or why there is none. */
const collectPayment = (options: CheckoutOptions) =>
  openCheckout(options).then(
    (answer) => (isRazorpayResponseSuccessful(answer) ? { payment: answer } : { failure: answer }),
    (failure: unknown) => ({ failure }),
  );

/** From the tap through order, checkout and verification to the result screen, which takes this screen's place. */
export function useCheckout(onOrderFailure: (notice: { title: string; subtitle: string }) => void) {
  const store = useStore<AppState>();
  const mixpanel = useMixpanel();
  const accountId = useCurrentAccountIdInConfig();
  const accountName = useOwnAccountValue('display_name');
  const { amount, symbol, invoiceID } = usePaymentAmountFromEstimate();
  const { zohoDetails } = useCurrentAccountZohoData();
  const { send } = useSave(startPayment);
  const comeIntoSight = useComeIntoSight();
  /** Set while a payment is under way. */
  const [progress, setProgress] = useState<string>();
  const isAwaitingCheckout = useRef(false);

  // If the screen is left before the checkout opens, cancel the order: the person may choose other subscriptions next. An
  // open checkout goes on.
  useBeforeRemove(() => {
    if (isAwaitingCheckout.current) store.dispatch(cancelPayment());
  });

  const endUnverified = (isAlreadyFailed: boolean) => {
    mixpanel?.track('AppV2: Razorpay Payment Failed');
    resetTo('PaymentResultScreen', isAlreadyFailed ? { isAlreadyFailed } : undefined);
  };

  const onPaymentSuccess = () => {
    mixpanel?.track('AppV2: Razorpay Payment Success');
    store.dispatch(setSubscriptionStripVisbile(false));
    resetTo('PaymentResultScreen');
  };

  // The gateway has taken the money by now: the payment is pending unless the back end refuses it.
  const onPaymentFailed = (failure: unknown) => endUnverified(isRefused(failure));

  const onOrderSuccess = async (order: GatewayOrder) => {
    mixpanel?.track('AppV2: Razorpay Order Success');
    const hasSessionEnded = watchSession();
    await comeIntoSight();
    isAwaitingCheckout.current = false;
    if (hasSessionEnded()) return;
    const options = getCheckoutOptions(amount, order, zohoDetails);
    const outcome = await collectPayment(options);
    if (hasSessionEnded()) return;
    setProgress(GETTING_PAYMENT_STATUS);

    if ('payment' in outcome && outcome.payment) {
      const {
        razorpay_signature: signature,
        razorpay_order_id: orderId,
        razorpay_payment_id: paymentId,
      } = outcome.payment;
      store.dispatch(verifyPayment({ signature, orderId, paymentId, onPaymentSuccess, onPaymentFailed }));
    } else {
      mixpanel?.track('AppV2: Razorpay Payment Error', {
        error: toJsonText({ response: outcome.failure, request: options }),
      });
      const isOngoing = await isPaymentOngoing(accountId);
      if (hasSessionEnded()) return;
      store.dispatch(cancelPayment());
      // If nobody can tell, the money may have been taken: told that it has failed, the person might pay twice.
      endUnverified(isOngoing === false);
    }
  };

  const onOrderError = (failure: unknown) => {
    isAwaitingCheckout.current = false;
    mixpanel?.track('AppV2: Razorpay Order Failed', { error: toJsonText(failure) });
    setProgress(undefined);
    onOrderFailure(describeOrderFailure(failure));
  };

  const pay = () => {
    // Read from the store: a second tap can come before the render that disables the button.
    if (store.getState().payments?.loading) return;
    mixpanel?.track('AppV2: Razorpay Order Started', { payment_platform: 'mobile_app' });
    setProgress(PLEASE_WAIT);
    isAwaitingCheckout.current = true;
    void send(createOrder({ amount, symbol, invoiceID, accountId, accountName })).then(
      onOrderSuccess,
      onOrderError,
    );
  };

  return { pay, progress };
}
