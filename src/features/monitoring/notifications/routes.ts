/*
 * Registers the notification screens with the app's navigation and types the params they take. The
 * RouteParams merge and the notificationRoutes array meet through the route names, so a new screen
 * needs an entry in both. The navigator sits in the drawer with four inner screens, while the two
 * geofence screens are modals of their own.
 */
import { defineInnerRoute, defineRoute } from '@/core/navigation/routeRows';
import type { NotificationMethod, UserRecord } from '@/core/records/user';
import { materialIcon } from '@/ui/icons/routeIcons';
import { modalTitle } from '@/ui/text/modalTitle';
import { hasNotifications } from './access';
import type { GeofenceOption, NotificationTypeSetting } from './types';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    NotificationsNavigator: NestedRoute | undefined;
    NotificationScreen: undefined;
    NotificationSettingsScreen: undefined;
    NotificationSettingsFiltersScreen: { currentAccountLabel?: string } | undefined;
    /**
     * Params are required here, unlike on the other routes: the screen destructures them without a
     * fallback.
     */
    NotificationFilterTypesScreen: {
      item: NotificationTypeSetting;
      /** Takes the row once it is saved. */
      changeValueHandler?: (row: NotificationTypeSetting) => void;
    };
    GeofenceSettingView: { title?: string } | undefined;
    /** With a user it changes their subscription. */
    GeofenceNotificationSetting:
      | {
          title?: string;
          userObj?: UserRecord;
          /**
           * Fills the geofence picker and also counts as what the user held before the edit, which
           * the save compares against.
           */
          selectedHub?: readonly GeofenceOption[];
          notificationMethod?: readonly NotificationMethod[];
          allSelected?: boolean;
        }
      | undefined;
  }
}

/**
 * Must equal the name of the navigator's route below, since the inner routes name their parent by
 * it.
 */
const within = 'NotificationsNavigator';

export const notificationRoutes = [
  defineRoute({
    name: 'NotificationsNavigator',
    place: 'drawer',
    scope: 'person',
    isAvailable: ({ user }) => hasNotifications(user),
    isNavigator: true,
    label: 'notifications',
    item: { Icon: materialIcon('bell-outline'), order: 4 },
    load: () => import('./screens/NotificationsNavigator'),
  }),
  defineInnerRoute({ name: 'NotificationScreen', within, filters: 'resets', showsBottomTabs: true }),
  defineInnerRoute({ name: 'NotificationSettingsScreen', within }),
  defineInnerRoute({ name: 'NotificationSettingsFiltersScreen', within }),
  defineInnerRoute({ name: 'NotificationFilterTypesScreen', within }),
  defineRoute({
    name: 'GeofenceSettingView',
    place: 'modal',
    header: { title: (t, params) => params?.title || modalTitle('geofence settings')(t), look: 'flat' },
    fromBottom: true,
    load: () => import('./screens/GeofenceSettingView'),
  }),
  defineRoute({
    name: 'GeofenceNotificationSetting',
    place: 'modal',
    header: {
      // An empty title falls back too, as does opening the modal without params.
      title: (t, params) => params?.title || modalTitle('geofence notification settings')(t),
      look: 'flat',
    },
    fromBottom: true,
    load: () => import('./screens/GeofenceNotificationSetting'),
  }),
];
