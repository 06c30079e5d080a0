import { isParentUser } from '@/core/access/users';
import { isBrismarInstaller } from '@/core/env/variants';
import { resetTo } from '@/core/navigation/navigation';
import type { UserRecord } from '@/core/records/user';

/** Opens the first screen of a person who is signed in; "back" doesn't lead away from it. */
export function navigateOnLoginBasedOnUserType(user: UserRecord): void {
  if (isBrismarInstaller) resetTo('PentaricNavigator');
  else resetTo('MainDrawer', { screen: isParentUser(user) ? 'AccountScreen' : 'VehicleScreen' });
}
