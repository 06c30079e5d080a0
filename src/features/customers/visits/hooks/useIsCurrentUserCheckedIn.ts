/*
 * Compares the user recorded as checked in at an account with the signed-in user.
 */
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { useAccountConfigValue } from '@/core/store/selectors';

/** The id under which the signed-in user's visits are recorded. */
export function useVisitorId(): string | undefined {
  const user = useUserInConfig();
  // An empty id is passed over just like a missing one.
  return user?.id || user?._id || undefined;
}

export function useIsCurrentUserCheckedIn(accountId: string) {
  const visitorId = useVisitorId();
  const checkedIn = useAccountConfigValue('user_checked_in', accountId);
  // Without the first test, a missing user and a missing record would match as undefined.
  return { isCurrentUserCheckedIn: visitorId !== undefined && visitorId === checkedIn };
}
