import type { SmsCode } from './types';

/** iOS offers the code above the keyboard and shows an app no messages. */
export const onSmsMessage: SmsCode['onSmsMessage'] = () => () => {};
