import { onDelivery } from '@/platform/browser/platformDouble';
import type { SmsCode } from './types';

export const onSmsMessage: SmsCode['onSmsMessage'] = (listener) => onDelivery('sms', listener);
