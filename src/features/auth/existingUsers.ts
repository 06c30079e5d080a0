import { getConfig } from '@/core/config/configStore';
import { STORAGE_KEYS } from '@/core/storage/storageKeys';

/** Somebody who has signed out on this phone. */
export interface ExistingUser {
  username: string;
  name: string;
  /** National number. */
  phone?: string;
}

/** In the order of their first logout. Rejects when what is stored can't be read. */
export async function getExistingUsers(): Promise<ExistingUser[]> {
  const stored = await getConfig().storage?.getItem(STORAGE_KEYS.EXISTING_USERS);
  return stored ? JSON.parse(stored) : [];
}

const save = (users: ExistingUser[]) =>
  getConfig().storage?.setItem(STORAGE_KEYS.EXISTING_USERS, JSON.stringify(users));

/** A user who is remembered already stays as first stored. */
export async function setExistingUsers(user: ExistingUser): Promise<void> {
  const users = await getExistingUsers();
  const isKnown = users.some(({ username }) => username === user.username);
  await save(isKnown ? users : [...users, user]);
}

export async function removeUserFromExistingUsers(username: string): Promise<void> {
  const users = await getExistingUsers();
  await save(users.filter((user) => user.username !== username));
}
