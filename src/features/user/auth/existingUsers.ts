import { getConfig } from '@/core/config/configStore';
import type { UserRecord } from '@/core/records/user';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';

/** Somebody who has signed out on this phone. */
export interface ExistingUser {
  username: string;
  name: string;
  /** National number. */
  phone?: string;
}

export const toExistingUser = ({ username, firstName, lastName, phone_obj }: UserRecord): ExistingUser => ({
  username: username ?? '',
  name: `${firstName ?? ''} ${lastName ?? ''}`.trim(),
  ...(phone_obj?.phone ? { phone: String(phone_obj.phone) } : {}),
});

const isExistingUser = (entry: Partial<Record<keyof ExistingUser, unknown>> | null): entry is ExistingUser =>
  typeof entry?.username === 'string' &&
  typeof entry.name === 'string' &&
  (entry.phone === undefined || typeof entry.phone === 'string');

/** What can't be read is left out, so that the next logout writes a sound list. */
function parseUsers(stored: string): ExistingUser[] {
  try {
    const entries: unknown = JSON.parse(stored);
    return Array.isArray(entries) ? entries.filter(isExistingUser) : [];
  } catch {
    return [];
  }
}

/** In the order of their first logout. */
export async function getExistingUsers(): Promise<ExistingUser[]> {
  const stored = await getConfig().storage?.getItem(STORAGE_KEYS.EXISTING_USERS);
  return stored ? parseUsers(stored) : [];
}

const save = (users: ExistingUser[]) =>
  getConfig().storage?.setItem(STORAGE_KEYS.EXISTING_USERS, JSON.stringify(users));

/**
 * A user who is remembered already keeps their place, but not the phone of an earlier logout: a one-time code for it may
 * reach somebody else by now.
 */
export async function setExistingUsers(user: ExistingUser): Promise<void> {
  const users = await getExistingUsers();
  const isKnown = users.some(({ username }) => username === user.username);
  await save(
    isKnown ? users.map((known) => (known.username === user.username ? user : known)) : [...users, user],
  );
}

export async function removeUserFromExistingUsers(username: string): Promise<void> {
  const users = await getExistingUsers();
  await save(users.filter((user) => user.username !== username));
}
