import { openPhoneDialog } from '@/platform/phoneDialogs';
import type { OpenCheckout } from './types';

export const openCheckout: OpenCheckout = async (options) => {
  // The library looks for its native side as it loads.
  const { default: RazorpayCheckout } = await import('react-native-razorpay');
  return openPhoneDialog(() => RazorpayCheckout.open(options));
};
