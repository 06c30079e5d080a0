/*
 * Shows the payment page, built as HTML from two build settings, in a web view that runs its
 * scripts.
 */
import { buildConfig } from '@/core/env/buildConfig';
import { PageView } from '@/platform/webView';
import { getPaymentPage } from '../checkout/paymentPage';

export const PaymentWebViewScreen = () => (
  <PageView
    runsScripts
    html={getPaymentPage(buildConfig.PAYMENT_BUTTON_SCRIPT_URL, buildConfig.PAYMENT_BUTTON_ID)}
  />
);
