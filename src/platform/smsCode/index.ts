import { type NativeModule, requireNativeModule } from 'expo';
import type { SmsCode } from './types';

/** Our own, in `modules/sms-code`. */
declare class SmsCodeModule extends NativeModule<{ onMessage(event: { message: string }): void }> {
  /** Asks the system for the next message; each call is good for one. */
  awaitMessage(): void;
}

const native = requireNativeModule<SmsCodeModule>('SmsCode');

export const onSmsMessage: SmsCode['onSmsMessage'] = (listener) => {
  const subscription = native.addListener('onMessage', ({ message }) => listener(message));
  native.awaitMessage();
  return () => subscription.remove();
};
