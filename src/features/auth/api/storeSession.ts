import { getConfig, setConfig } from '@/core/config/configStore';
import type { UserRecord } from '@/core/records/user';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';

interface Session {
  user: UserRecord;
  token: string;
  accountId?: string;
  /** Of the region that gave the session; another may have been chosen since it was asked. */
  baseUrl: string;
}

/**
 * Keeps a new session on the phone and then in the configuration; a failed write fails the login. A region that was
 * once chosen on this phone is replaced by the one that gave the session, or the next start would ask the wrong one.
 */
export async function storeSession({ user, token, accountId, baseUrl }: Session): Promise<void> {
  const { storage } = getConfig();
  if (storage) {
    const hasRegion = (await storage.getItem(STORAGE_KEYS.BASE_URL)) !== null;
    await Promise.all([
      storage.setItem(STORAGE_KEYS.USER, JSON.stringify(user)),
      storage.setItem(STORAGE_KEYS.TOKEN, token),
      storage.setItem(STORAGE_KEYS.LOGIN_TIME, JSON.stringify(Date.now())),
      ...(hasRegion ? [storage.setItem(STORAGE_KEYS.BASE_URL, baseUrl)] : []),
    ]);
  }
  // The operator's staff choose an account after the login.
  setConfig({ baseUrl, token, user, ...(accountId && !user.is_marsolv_user ? { accountId } : {}) });
}
