import { setConfig } from '@/core/config/configStore';
import { buildConfig } from '@/core/env/buildConfig';
import type { UserRecord } from '@/core/records/user';
import { appStorage } from '@/core/storage/appStorage';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';
import { store } from '@/core/store/store';
import { getUpfrontRemindersSuccess } from '@/features/customers/subscriptions/state/reminders';
import { getPushAppId } from '@/features/monitoring/notifications/push/getPushAppId';
import {
  setIsSessionExpired,
  setSubscriptionNotificationData,
  setSubscriptionStripVisbile,
} from '@/features/services/uiState/state/appUtils';
import type { AnalyticsClient } from '@/platform/analytics/types';
import { reportError } from '@/platform/crashReporting';
import { disablePushNotifications, startPushNotifications } from '@/platform/pushNotifications';
import { resetChatUser } from '@/platform/supportChat';
import { logoutAPI } from './api/logout';
import { readStoredUser } from './api/storeSession';
import { setExistingUsers, toExistingUser } from './existingUsers';

/** What screens remember about this person's visits. */
const VISIT_KEYS = [
  STORAGE_KEYS.SUBSCRIPTION_LAST_VISIBLE,
  STORAGE_KEYS.DAY_COUNT,
  STORAGE_KEYS.SCROLL_COUNT,
];

/** No failure of a service keeps a person signed in. */
function attempt(step: () => void): void {
  try {
    step();
  } catch (error) {
    reportError(error);
  }
}

/** What can't wait for the server: no notification must arrive while it takes its time. */
export async function beginLeaving(user: UserRecord | null): Promise<void> {
  store.dispatch(setIsSessionExpired(true));
  attempt(disablePushNotifications);
  if (user) await setExistingUsers(toExistingUser(user)).catch(() => {});
}

/** Takes the person out of every service that knew them. Only the phone's store needs time for it. */
export async function forgetPerson(analytics: AnalyticsClient | undefined): Promise<void> {
  attempt(disablePushNotifications);
  attempt(() => analytics?.track('AppV2: Logout'));
  attempt(() => analytics?.reset());
  attempt(resetChatUser);
  store.dispatch(setSubscriptionStripVisbile(false));
  store.dispatch(setSubscriptionNotificationData(null));
  store.dispatch(getUpfrontRemindersSuccess([]));
  setConfig({ supportInfo: null });
  store.endRetention();
  await Promise.allSettled(VISIT_KEYS.map((key) => appStorage.removeItem(key)));
}

/** A logout without its call to the server, which knows the token no more. */
export async function forgetRefusedSession(analytics: AnalyticsClient | undefined): Promise<void> {
  // The drawer, which starts the push service, was never shown; unstarted, it can't be told to stop.
  attempt(() => startPushNotifications(getPushAppId(buildConfig)));
  await beginLeaving(await readStoredUser());
  await logoutAPI({ isLogoutAll: true });
  await forgetPerson(analytics);
}
