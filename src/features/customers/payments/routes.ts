import { toTitleCase } from '@/core/format/text';
import { defineRoute } from '@/core/navigation/routeRows';
import { getCustomerToEdit } from './kyc/customer';
import type { ZohoCustomer } from './types';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    SubscriptionSelectScreen: undefined;
    /** With a billing customer the form edits it. */
    KycFormScreen: { zohoDetails?: ZohoCustomer | null } | undefined;
    /** `isZohoUpdate` after such an edit. */
    KycSuccessScreen: { isZohoUpdate?: boolean } | undefined;
    RazorpayConfirmScreen: undefined;
    PaymentResultScreen: { isAlreadyFailed?: boolean } | undefined;
    PaymentDetailsScreen: undefined;
    PaymentWebViewScreen: undefined;
    PaymentHistoryScreen: undefined;
  }
}

export const paymentRoutes = [
  defineRoute({
    name: 'SubscriptionSelectScreen',
    place: 'modal',
    load: () => import('./screens/SubscriptionSelectScreen'),
    header: { title: (t) => toTitleCase(t('Renew Subscriptions')), look: 'flat' },
    fromBottom: true,
  }),
  defineRoute({
    name: 'KycFormScreen',
    place: 'modal',
    load: () => import('./screens/KycFormScreen'),
    header: {
      title: (_t, params) => `${getCustomerToEdit(params) ? 'Edit KYC' : 'Upload KYC'} Details`,
      look: 'flat',
    },
  }),
  defineRoute({ name: 'KycSuccessScreen', place: 'modal', load: () => import('./screens/KycSuccessScreen') }),
  defineRoute({
    name: 'RazorpayConfirmScreen',
    place: 'modal',
    load: () => import('./screens/RazorpayConfirmScreen'),
    header: { title: (t) => toTitleCase(t('Confirm Details')), look: 'raised' },
  }),
  defineRoute({
    name: 'PaymentResultScreen',
    place: 'root',
    load: () => import('./screens/PaymentResultScreen'),
    options: { gestureEnabled: false },
  }),
  defineRoute({
    name: 'PaymentDetailsScreen',
    place: 'modal',
    load: () => import('./screens/PaymentDetailsScreen'),
    header: { title: (t) => toTitleCase(t('payment details')), look: 'raised' },
  }),
  defineRoute({
    name: 'PaymentWebViewScreen',
    place: 'modal',
    load: () => import('./screens/PaymentWebViewScreen'),
    header: { title: (t) => toTitleCase(t('Payment')), look: 'raised' },
  }),
  defineRoute({
    name: 'PaymentHistoryScreen',
    place: 'modal',
    load: () => import('./screens/PaymentHistoryScreen'),
    header: { title: (t) => toTitleCase(t('Payment History')), look: 'raised' },
  }),
];
