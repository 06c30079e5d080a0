import type { UserRecord } from '@/core/records/user';
import { updateUserAPI } from './updateUser';

/** Adds facts that the phone found out to the user's record on the server. */
export const saveUserFields = (getFields: (user: UserRecord) => Partial<UserRecord>) =>
  updateUserAPI({
    body(user) {
      // Notification settings have an endpoint of their own, which this copy must not overwrite.
      const { notification_config: _, ...record } = user;
      return { ...record, ...getFields(user) };
    },
  });
