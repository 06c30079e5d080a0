import { getConfig, setConfig } from '@/core/config/configStore';
import { cancelTokenSource } from '@/core/http/cancelSource';
import { LOGGED_OUT } from '@/core/http/client';
import { isSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { LOGOUT_LIMIT } from '@/core/http/limits';
import { closeEra, watchSession } from '@/core/http/sessionEra';
import { PERSON_KEYS } from '@/core/storage/storageKeys';

export const cancelAllRequests = () => cancelTokenSource.cancel(LOGGED_OUT);

/** Tells whether the server has confirmed it. */
export const endServerSession = (baseUrl: string, token: string): Promise<boolean> =>
  httpPost(`${baseUrl}v2/user/logout?`, { token, timeout: LOGOUT_LIMIT }).then(isSuccess, () => false);

export async function removeStoredSession(): Promise<void> {
  const { storage } = getConfig();
  await Promise.allSettled(PERSON_KEYS.map((key) => storage?.removeItem(key)));
}

/**
 * Forgets the session here, whatever the server said to its end. Every way to leave passes through this. Tells whether it
 * was this call that ended it.
 */
export async function logoutAPI({ userToken = '', isLogoutAll = false } = {}): Promise<boolean> {
  const { baseUrl, token } = getConfig();
  const hasSessionEnded = watchSession();
  if (!isLogoutAll && (await endServerSession(baseUrl, token || userToken))) cancelAllRequests();
  // Another logout was faster, and what is stored now may be the next person's.
  if (hasSessionEnded()) return false;
  await removeStoredSession();
  setConfig({ token: '', user: null });
  closeEra();
  return true;
}
