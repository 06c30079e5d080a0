import { OneSignal } from 'react-native-onesignal';
import type { PushNotifications } from './types';

let isStarted = false;

export const startPushNotifications: PushNotifications['startPushNotifications'] = (appId) => {
  if (!appId) return;
  OneSignal.initialize(appId);
  isStarted = true;
};

/** Before its start the library answers every other call with a crash. */
export const disablePushNotifications: PushNotifications['disablePushNotifications'] = () => {
  if (!isStarted) return;
  OneSignal.User.pushSubscription.optOut();
  OneSignal.Notifications.clearAll();
  OneSignal.logout();
};
