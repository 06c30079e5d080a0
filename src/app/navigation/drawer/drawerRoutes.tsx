import type { ComponentType, ReactNode } from 'react';
import type { RouteParams } from '@/core/navigation/routeParams';
import type { UserRecord } from '@/core/records/user';
import { AppIcon } from '@/ui/icons/AppIcon';
import { lazyScreen } from '../lazyScreen';

/** What decides which routes a signed-in person has. */
export interface DrawerAccess {
  user: UserRecord | null | undefined;
  isAmerican: boolean;
  isSubscriptionsAvailable: boolean;
}

export interface DrawerRoute {
  name: keyof RouteParams;
  component: ComponentType;
  /** Always there when absent. */
  isAvailable?: (access: DrawerAccess) => boolean;
  /** Key of the item's label and of the header's title. */
  label?: string;
  /** Routes without an icon have no item in the panel. */
  icon?: (color: string) => ReactNode;
  /** Without the drawer's header the screen brings its own. */
  hasHeader: boolean;
  /** Starts afresh each time it is opened. */
  startsAfresh?: boolean;
}

const ICON_SIZE = 25;

/** In the order of the panel's items; whoever asks for a route that they don't have gets the first. */
export const DRAWER_ROUTES: DrawerRoute[] = [
  {
    name: 'SessionManagementScreen',
    component: lazyScreen(
      'SessionManagementScreen',
      () => import('@/features/auth/screens/SessionManagementScreen'),
    ),
    label: 'session management',
    icon: (color) => <AppIcon name="multiple_session" size={ICON_SIZE} color={color} />,
    hasHeader: true,
    startsAfresh: true,
  },
  {
    name: 'ProfileSettingsStack',
    component: lazyScreen(
      'ProfileSettingsStack',
      () => import('@/features/profile/screens/ProfileSettingsStack'),
    ),
    hasHeader: false,
  },
];
