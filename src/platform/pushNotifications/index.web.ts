import { recordCall } from '@/platform/browser/platformDouble';
import type { PushNotifications } from './types';

export const startPushNotifications: PushNotifications['startPushNotifications'] = (appId) =>
  recordCall('pushNotifications', 'startPushNotifications', appId);

export const disablePushNotifications: PushNotifications['disablePushNotifications'] = () =>
  recordCall('pushNotifications', 'disablePushNotifications');
