import { isParentUser } from '@/core/access/users';
import { isBrismarInstaller } from '@/core/env/variants';
import { replaceLowest } from '@/core/navigation/navigation';
import type { UserRecord } from '@/core/records/user';

/**
 * Opens the first screen of a person who is signed in, in place of the login: "back" doesn't lead away from it. A link that
 * was opened meanwhile goes on above it.
 */
export function navigateOnLoginBasedOnUserType(user: UserRecord): void {
  if (isBrismarInstaller) replaceLowest('PentaricNavigator');
  else replaceLowest('MainDrawer', { screen: isParentUser(user) ? 'AccountScreen' : 'VehicleScreen' });
}
