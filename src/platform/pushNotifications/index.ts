import { type NotificationClickEvent, OneSignal } from 'react-native-onesignal';
import { forgetWaiting, whenNoPhoneDialogIsOpen } from '@/platform/phoneDialogs';
import { ignoreTaps, reportTap, setTapHandler } from './taps';
import type { PushNotifications } from './types';

/** Before its start the library answers every other call with a crash. */
let isStarted = false;
let isEnabled = false;

/** Opting in prompts for a permission that is missing, so it waits for the permission. */
function optInIfPermitted(isPermitted: boolean): void {
  if (isPermitted && isEnabled) OneSignal.User.pushSubscription.optIn();
}

export const startPushNotifications: PushNotifications['startPushNotifications'] = (appId) => {
  if (!appId || isStarted) return;
  OneSignal.initialize(appId);
  isStarted = true;
  OneSignal.Notifications.addEventListener('permissionChange', optInIfPermitted);
  // The library holds a tap back until its first listener, and would call every further one too.
  OneSignal.Notifications.addEventListener('click', ({ notification }: NotificationClickEvent) =>
    whenNoPhoneDialogIsOpen(() => reportTap(notification.additionalData)),
  );
};

export const hasPushPermission: PushNotifications['hasPushPermission'] = async () =>
  isStarted && OneSignal.Notifications.getPermissionAsync();

export const requestPushPermission: PushNotifications['requestPushPermission'] = async () => {
  if (isStarted) await OneSignal.Notifications.requestPermission(false);
};

export const setExternalUserId: PushNotifications['setExternalUserId'] = (id) => {
  if (isStarted) OneSignal.login(id);
};

export const sendPushTag: PushNotifications['sendPushTag'] = (key, value) => {
  if (isStarted) OneSignal.User.addTag(key, value);
};

export const setOpenedHandler: PushNotifications['setOpenedHandler'] = setTapHandler;

export const enablePushNotifications: PushNotifications['enablePushNotifications'] = () => {
  isEnabled = true;
  hasPushPermission()
    .then(optInIfPermitted)
    .catch(() => {});
};

export const disablePushNotifications: PushNotifications['disablePushNotifications'] = () => {
  isEnabled = false;
  ignoreTaps();
  forgetWaiting();
  if (!isStarted) return;
  OneSignal.User.pushSubscription.optOut();
  OneSignal.Notifications.clearAll();
  OneSignal.logout();
};
