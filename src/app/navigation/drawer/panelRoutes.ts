import { isParentUser } from '@/core/access/users';
import type { UserRecord } from '@/core/records/user';

/** Screens of one account; they have no place in the panel before an account is chosen. */
const ACCOUNT_ROUTES = [
  'VehicleScreen',
  'HubsListScreen',
  'ReportsNavigator',
  'AlertsScreen',
  'TolvaneStack',
  'Vehicle Comparison',
  'ServiceRemindersScreen',
  'SubscriptionsInfoScreen',
];

const ABOVE_ACCOUNTS = ['AccountScreen', 'CheckinActivity'];
const ABOVE_ACCOUNTS_WITHOUT_ONE = ['SessionManagementScreen', 'NotificationsNavigator'];

interface Situation {
  focusedRoute: string;
  user: UserRecord;
  hasAccount: boolean;
}

/** Routes whose items the panel leaves out at this moment. */
export function getHiddenRoutes({ focusedRoute, user, hasAccount }: Situation): string[] {
  const isParent = isParentUser(user);
  const isAboveAccounts =
    ABOVE_ACCOUNTS.includes(focusedRoute) ||
    (ABOVE_ACCOUNTS_WITHOUT_ONE.includes(focusedRoute) && isParent && !hasAccount);
  return [...(isAboveAccounts ? ACCOUNT_ROUTES : []), ...(user.type && !isParent ? ['AccountScreen'] : [])];
}
