/*
 * Declares the navigation rows of the alert list, which has a drawer item and a bottom tab, and of
 * the alert details, a modal. Each screen is imported only when its load function is called, so
 * listing the routes doesn't evaluate the screens.
 */
import { defineRoute } from '@/core/navigation/routeRows';
import { materialIcon } from '@/ui/icons/routeIcons';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** "health" limits the screen to speeding and stoppages. */
    AlertsScreen: { screenType?: string } | undefined;
  }
}

const Icon = materialIcon('alert-outline');

export const alertRoutes = [
  defineRoute({
    name: 'AlertsScreen',
    place: 'drawer',
    load: () => import('./screens/AlertsScreen'),
    scope: 'account',
    filters: 'resets',
    label: 'Alerts',
    header: {},
    item: { Icon, order: 10 },
    bottomTab: { title: 'alerts', Icon, order: 2 },
    showsBottomTabs: true,
  }),
  defineRoute({
    name: 'AlertDetailsScreen',
    place: 'modal',
    filters: 'keeps',
    load: () => import('./screens/AlertDetailsScreen'),
  }),
];
