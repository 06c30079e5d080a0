import { isParentUser } from '@/core/access/users';
import type { RowIn } from '@/core/navigation/routeRows';
import type { UserRecord } from '@/core/records/user';

interface Situation {
  focusedRoute: string;
  user: UserRecord;
  hasAccount: boolean;
  hasBottomTabs: boolean;
}

/** What the panel offers at this moment: the screens of one account have no place in it before one is chosen. */
export function getPanelItems(
  routes: readonly RowIn<'drawer'>[],
  { focusedRoute, user, hasAccount, hasBottomTabs }: Situation,
) {
  const focusedScope = routes.find(({ name }) => name === focusedRoute)?.scope;
  const isAboveAccounts =
    focusedScope === 'allAccounts' || (focusedScope === 'person' && isParentUser(user) && !hasAccount);
  const hasOneAccount = Boolean(user.type) && !isParentUser(user);
  return routes
    .filter(({ name }) => !(hasOneAccount && name === 'AccountScreen'))
    .filter(
      ({ scope, bottomTab }) => !(isAboveAccounts && scope === 'account') && !(hasBottomTabs && bottomTab),
    )
    .flatMap(({ name, label, item }) => (item ? { name, label, ...item } : []))
    .sort((one, other) => one.order - other.order);
}
