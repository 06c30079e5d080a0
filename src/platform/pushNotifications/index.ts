import { OneSignal } from 'react-native-onesignal';
import type { PushNotifications } from './types';

export const disablePushNotifications: PushNotifications['disablePushNotifications'] = () => {
  OneSignal.User.pushSubscription.optOut();
  OneSignal.Notifications.clearAll();
  OneSignal.logout();
};
