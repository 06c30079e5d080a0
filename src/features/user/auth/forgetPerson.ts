import { buildConfig } from '@/core/env/buildConfig';
import type { UserRecord } from '@/core/records/user';
import { store } from '@/core/store/store';
import { getPushAppId } from '@/features/monitoring/notifications/push/getPushAppId';
import { setIsSessionExpired } from '@/features/services/uiState/state/appUtils';
import type { AnalyticsClient } from '@/platform/analytics/types';
import { reportError } from '@/platform/crashReporting';
import { disablePushNotifications, startPushNotifications } from '@/platform/pushNotifications';
import { resetChatUser } from '@/platform/supportChat';
import { logoutAPI } from './api/logout';
import { readStoredUser } from './api/storeSession';
import { setExistingUsers, toExistingUser } from './existingUsers';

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

/** Takes the person out of the services that they were made known to. The features forget them by `onSessionEnd`. */
export function forgetPerson(analytics: AnalyticsClient | undefined): void {
  attempt(disablePushNotifications);
  attempt(() => analytics?.track('AppV2: Logout'));
  attempt(() => analytics?.reset());
  attempt(resetChatUser);
}

/** A logout without its call to the server, which knows the token no more. */
export async function forgetExpiredSession(analytics: AnalyticsClient | undefined): Promise<void> {
  // The drawer, which starts the push service, was never shown; unstarted, it can't be told to stop.
  attempt(() => startPushNotifications(getPushAppId(buildConfig)));
  await beginLeaving(await readStoredUser());
  await logoutAPI({ isLogoutAll: true });
  forgetPerson(analytics);
}
