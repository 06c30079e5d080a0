/*
 * Registers the fleet map in the drawer and adds its name, which takes no parameters, to the typed
 * routes.
 */
import { defineRoute } from '@/core/navigation/routeRows';
import { AccountHeading } from '@/features/services/session/components/AccountHeading';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    ClusterMapScreen: undefined;
  }
}

export const fleetMapRoutes = [
  defineRoute({
    name: 'ClusterMapScreen',
    place: 'drawer',
    scope: 'account',
    header: { Heading: AccountHeading, hasBackArrow: true },
    startsAfresh: true,
    // The screen's module is imported when this is called.
    load: () => import('./screens/ClusterMapScreen'),
  }),
];
