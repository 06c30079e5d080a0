/*
 * Registers the profile pages as one nested navigator in the drawer, imported on demand.
 */
import { defineRoute } from '@/core/navigation/routeRows';

export const profileRoutes = [
  defineRoute({
    name: 'ProfileSettingsStack',
    place: 'drawer',
    load: () => import('./screens/ProfileSettingsStack'),
    isNavigator: true,
    scope: 'person',
  }),
];
