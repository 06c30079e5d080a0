import { addListener, getOtp } from 'react-native-otp-verify';
import type { SmsCode } from './types';

const TIMEOUT = 'Timeout Error.';

export const onSmsMessage: SmsCode['onSmsMessage'] = (listener) => {
  const subscription = addListener((message) => {
    if (message !== TIMEOUT) listener(message);
  });
  // Without Google's services no message arrives, and the code is typed in.
  getOtp().catch(() => {});
  return () => subscription.remove();
};
