import { getConfig } from '@/core/config/configStore';
import { buildConfig } from '@/core/env/buildConfig';
import type { UserRecord } from '@/core/records/user';
import { store } from '@/core/store/store';
import { getPushAppId } from '@/features/monitoring/notifications/push/getPushAppId';
import { readStoredSession } from '@/features/services/session/api/validateStoredToken';
import { setIsSessionExpired } from '@/features/services/uiState/state/appUtils';
import type { AnalyticsClient } from '@/platform/analytics/types';
import { reportError } from '@/platform/crashReporting';
import { disablePushNotifications, startPushNotifications } from '@/platform/pushNotifications';
import { resetChatUser } from '@/platform/supportChat';
import { endServerSession, logoutAPI, removeStoredSession } from './api/logout';
import { readStoredUser } from './api/storedUser';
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

/** Before the drawer has been shown, which starts the push service: unstarted, it can't be told to stop. */
const startPushService = () => attempt(() => startPushNotifications(getPushAppId(buildConfig)));

/** A logout without its call to the server, which knows the token no more. */
export async function forgetExpiredSession(analytics: AnalyticsClient | undefined): Promise<void> {
  startPushService();
  await beginLeaving(await readStoredUser());
  await logoutAPI({ isLogoutAll: true });
  forgetPerson(analytics);
}

/**
 * If the back end failed at the start, the phone has kept its session. A new sign-in ends that, and when it is somebody
 * else's, the pushes and the support chat of the person before don't pass on to them.
 */
export async function endKeptSession(next: { user: UserRecord; token: string }): Promise<void> {
  const { token, baseUrl } = await readStoredSession();
  const person = await readStoredUser();
  if (token && token !== next.token) void endServerSession(baseUrl ?? getConfig().baseUrl, token);
  if (person && person.id !== next.user.id) {
    startPushService();
    await beginLeaving(person);
    forgetPerson(undefined);
  }
  await removeStoredSession();
}
