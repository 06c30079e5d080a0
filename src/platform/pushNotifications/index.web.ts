import { recordCall } from '@/platform/browser/platformDouble';
import type { PushNotifications } from './types';

export const disablePushNotifications: PushNotifications['disablePushNotifications'] = () =>
  recordCall('pushNotifications', 'disablePushNotifications');
