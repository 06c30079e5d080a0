import { UserTypes } from '@/core/constants/users';
import { isZeltBuild } from '@/core/env/variants';
import type { UserRecord } from '@/core/records/user';

/** Whether the user has the bell and the drawer's item. */
export const hasNotifications = (user: UserRecord | null | undefined): boolean =>
  !(isZeltBuild && user?.type === UserTypes.CUSTOMER);

/** The operator's and the makers' staff choose an account and a user; everybody else edits their own preferences. */
export const editsForOthers = (user: UserRecord | null | undefined): boolean =>
  user?.type === UserTypes.OEM || user?.type === UserTypes.MARSOLV;
