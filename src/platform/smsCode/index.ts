import { Platform } from 'react-native';
import { addListener, getOtp } from 'react-native-otp-verify';
import type { SmsCode } from './types';

const TIMEOUT = 'Timeout Error.';

/** iOS offers the code above the keyboard and shows an app no messages. */
export const onSmsMessage: SmsCode['onSmsMessage'] = (listener) => {
  if (Platform.OS !== 'android') return () => {};
  const subscription = addListener((message) => {
    if (message !== TIMEOUT) listener(message);
  });
  // Without Google's services no message arrives, and the code is typed in.
  getOtp().catch(() => {});
  return () => subscription.remove();
};
