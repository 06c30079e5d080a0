import { getConfig, setConfig } from '@/core/config/configStore';
import { cancelTokenSource } from '@/core/http/cancelSource';
import { isSuccess } from '@/core/http/envelope';
import { httpPost } from '@/core/http/httpPost';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';

export const cancelAllRequests = () => cancelTokenSource.cancel('User logged out');

async function endServerSession(userToken: string): Promise<void> {
  const { baseUrl, token } = getConfig();
  const answer = await httpPost(`${baseUrl}v2/user/logout?`, { token: token || userToken });
  if (isSuccess(answer)) cancelAllRequests();
}

/** Forgets the session here, whatever the server said to its end. */
export async function logoutAPI({ userToken = '', isLogoutAll = false } = {}): Promise<void> {
  if (!isLogoutAll) await endServerSession(userToken).catch(() => {});
  const { storage } = getConfig();
  const keys = [STORAGE_KEYS.USER, STORAGE_KEYS.TOKEN, STORAGE_KEYS.LOGIN_TIME];
  await Promise.all(keys.map((key) => storage?.removeItem(key))).catch(() => {});
  setConfig({ token: '', user: null });
}
