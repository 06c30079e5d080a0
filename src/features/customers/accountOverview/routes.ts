import { defineRoute } from '@/core/navigation/routeRows';
import { OverviewHeading } from './components/OverviewHeading';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    AMCheckScreen: NestedRoute | undefined;
    /** The screen reads neither parameter: it shows the account that the user works in. */
    AMOverviewScreen: { customerAccountId: string; customerDisplayName?: string } | undefined;
  }
}

export const accountOverviewRoutes = [
  defineRoute({
    name: 'AMCheckScreen',
    place: 'drawer',
    load: () => import('./screens/AMCheckTabs'),
    isAvailable: ({ user }) => Boolean(user?.is_marsolv_user),
    isNavigator: true,
    scope: 'account',
    startsAfresh: true,
    header: { Heading: OverviewHeading, hasBackArrow: true },
  }),
];
