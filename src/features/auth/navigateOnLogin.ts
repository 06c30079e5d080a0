import { ParentUserTypes } from '@/core/constants/users';
import { isBrismarInstaller } from '@/core/env/variants';
import { resetTo } from '@/core/navigation/navigation';
import type { UserRecord } from '@/core/records/user';

export const handleDunmereNavigation = () => resetTo('PentaricNavigator');

/** Opens the first screen of a person who is signed in; "back" doesn't lead away from it. */
export function navigateOnLoginBasedOnUserType({ type = '' }: UserRecord): void {
  if (isBrismarInstaller) handleDunmereNavigation();
  else resetTo('MainDrawer', { screen: ParentUserTypes.includes(type) ? 'AccountScreen' : 'VehicleScreen' });
}
