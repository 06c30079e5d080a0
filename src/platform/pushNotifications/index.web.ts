import { onDelivery, platformDouble, recordCall } from '@/platform/browser/platformDouble';
import { removePushBanner, showPushBanner } from '@/platform/browser/pushBanner';
import { buildSettings } from '@/platform/buildSettings';
import { ignoreTaps, reportTap, setTapHandler } from './taps';
import type { PushNotifications } from './types';

/** The stream takes one of the browser's few connections to the sandbox, which the first screen needs. */
const CONNECTS_AFTER = 3000;

/** What the push service would know of this phone. */
const phone: { appId?: string; userId?: string; isEnabled?: boolean } = {};
let connection: { url: string; close(): void } | undefined;

const record = (name: keyof PushNotifications, ...args: unknown[]) =>
  recordCall('pushNotifications', name, ...args);

onDelivery('push', reportTap);
if (platformDouble.answers.startingPush) reportTap(platformDouble.answers.startingPush);

function connect(url: string) {
  let stream: EventSource | undefined;
  const timer = setTimeout(() => {
    stream = new EventSource(url);
    stream.addEventListener('message', ({ data }) => {
      const { title, text, additionalData } = JSON.parse(data);
      showPushBanner({ title, text }, () => reportTap(additionalData));
    });
  }, CONNECTS_AFTER);
  return {
    url,
    close() {
      clearTimeout(timer);
      stream?.close();
    },
  };
}

/** Listens at the sandbox while, and only while, a user is registered and push is enabled. */
function changePhone(changes: typeof phone): void {
  const { appId, userId, isEnabled } = Object.assign(phone, changes);
  const { SANDBOX_PUSH_URL } = buildSettings;
  const url =
    SANDBOX_PUSH_URL && appId && userId && isEnabled
      ? SANDBOX_PUSH_URL + [appId, userId].map(encodeURIComponent).join('/')
      : undefined;
  if (url === connection?.url) return;
  connection?.close();
  connection = url ? connect(url) : undefined;
}

export const startPushNotifications: PushNotifications['startPushNotifications'] = (appId) => {
  record('startPushNotifications', appId);
  changePhone({ appId });
};

/** A banner in the page needs no permission of the browser's. */
export const hasPushPermission: PushNotifications['hasPushPermission'] = async () =>
  (platformDouble.answers.permissions.notifications ?? 'granted') === 'granted';

export const requestPushPermission: PushNotifications['requestPushPermission'] = async () =>
  record('requestPushPermission');

export const setExternalUserId: PushNotifications['setExternalUserId'] = (userId) => {
  record('setExternalUserId', userId);
  changePhone({ userId });
};

export const sendPushTag: PushNotifications['sendPushTag'] = (key, value) =>
  record('sendPushTag', key, value);

export const setOpenedHandler: PushNotifications['setOpenedHandler'] = (onOpened) => {
  record('setOpenedHandler');
  setTapHandler(onOpened);
};

export const enablePushNotifications: PushNotifications['enablePushNotifications'] = () => {
  record('enablePushNotifications');
  changePhone({ isEnabled: true });
};

export const disablePushNotifications: PushNotifications['disablePushNotifications'] = () => {
  record('disablePushNotifications');
  changePhone({ isEnabled: false, userId: undefined });
  ignoreTaps();
  removePushBanner();
};
