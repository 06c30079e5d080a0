import type { UserRecord } from '@/core/records/user';
import { updateUserAPI } from './updateUser';

/** Adds facts that the phone found out to the user's record on the server. */
export function saveUserFields(user: UserRecord, fields: Partial<UserRecord>) {
  // Notification settings have an endpoint of their own, which this copy must not overwrite.
  const { notification_config: _, ...record } = user;
  return updateUserAPI({ body: { ...record, ...fields } });
}
