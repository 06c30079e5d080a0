import { useEffect, useState } from 'react';
import { useIsMarsolvUser } from '@/core/access/users';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import type { UserRecord } from '@/core/records/user';
import { getUnreadCount, identifyChatUser, setChatUser, setChatUserProperties } from '@/platform/supportChat';
import type { ChatUser } from '@/platform/supportChat/types';
import { useAccountDetails } from './useAccountDetails';

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** Some records spell the names in lower case. */
const getChatUser = (user: UserRecord): ChatUser => ({
  firstName: textOf(user.firstName) ?? textOf(user.firstname),
  lastName: textOf(user.lastName) ?? textOf(user.lastname),
  email: textOf(user.email),
  phoneCountryCode: textOf(user.phone_obj?.country_code),
  phone: textOf(user.phone_obj?.phone),
});

/** Keeps the support chat's idea of the user in step with who is signed in and gives the number of unread messages. */
export function useChatIdentity(isAllowed: boolean): number {
  const user = useUserInConfig();
  const isStaff = useIsMarsolvUser();
  const details = useAccountDetails();
  // As text, so that an equal record doesn't identify the user again.
  const properties = JSON.stringify(details);
  const [unread, setUnread] = useState(0);

  useEffect(() => {
    if (!isAllowed || !user) return;
    if (user.id) identifyChatUser(user.id, user.restoreId || user.id);
    setChatUser(getChatUser(user));
    setChatUserProperties(isStaff ? {} : JSON.parse(properties));
    getUnreadCount()
      .then(({ count, status }) => {
        if (count && status !== undefined) setUnread(count);
      })
      .catch(() => {});
  }, [isAllowed, user, isStaff, properties]);

  return unread;
}
