import { getConfig, setConfig } from '@/core/config/configStore';
import type { UserRecord } from '@/core/records/user';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';
import { endKeptSession } from '../forgetPerson';
import { endServerSession, removeStoredSession } from './logout';
import { storeUser } from './storedUser';

interface Session {
  user: UserRecord;
  token: string;
  accountId?: string;
  /** Of the region that gave the session; another may have been chosen since it was asked. */
  baseUrl: string;
}

/** A region that was once chosen on this phone is replaced by the session's, or the next start would ask the wrong one. */
async function write({ user, token, baseUrl }: Session): Promise<void> {
  const { storage } = getConfig();
  if (!storage) return;
  await endKeptSession({ user, token });
  try {
    const hasRegion = (await storage.getItem(STORAGE_KEYS.BASE_URL)) !== null;
    await Promise.all([
      storeUser(user),
      storage.setItem(STORAGE_KEYS.TOKEN, token),
      storage.setItem(STORAGE_KEYS.LOGIN_TIME, JSON.stringify(Date.now())),
      ...(hasRegion ? [storage.setItem(STORAGE_KEYS.BASE_URL, baseUrl)] : []),
    ]);
  } catch (error) {
    await removeStoredSession();
    throw error;
  }
}

/** Keeps a new session on the phone and then in the configuration; a failed write fails the login. */
export async function storeSession({
  user,
  token,
  accountId,
  baseUrl,
}: Partial<Session> & { baseUrl: string }) {
  try {
    // Without a message: the logins by password and by code have different ones for this.
    if (!user || !token) throw new Error();
    await write({ user, token, baseUrl });
  } catch (error) {
    // Left open, it would count among the sessions that block the next login.
    if (token) void endServerSession(baseUrl, token);
    throw error;
  }
  // An answer need not name the account beside the user. The operator's staff choose one after the login.
  const ownAccountId = user.is_marsolv_user ? undefined : accountId || user.accountId;
  setConfig({ baseUrl, token, user, accountId: ownAccountId });
  return { user, token };
}
