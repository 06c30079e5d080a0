import { getConfig } from '@/core/config/configStore';
import type { UserRecord } from '@/core/records/user';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';

export const storeUser = async (user: UserRecord) =>
  getConfig().storage?.setItem(STORAGE_KEYS.USER, JSON.stringify(user));

/** The person of the session, also before the back end has confirmed it. */
export async function readStoredUser(): Promise<UserRecord | null> {
  const { user, storage } = getConfig();
  try {
    return user ?? JSON.parse((await storage?.getItem(STORAGE_KEYS.USER)) ?? 'null');
  } catch {
    return null;
  }
}
