import { defineRoute } from '@/core/navigation/routeRows';
import { CheckinHistoryDrawerIcon } from './components/history/CheckinHistoryDrawerIcon';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    CheckinActivity: undefined;
  }
}

export const visitRoutes = [
  defineRoute({
    name: 'CheckinActivity',
    place: 'drawer',
    load: () => import('./screens/CheckinActivity'),
    isAvailable: ({ user, isAmerican }) => Boolean(user?.is_marsolv_user) && !isAmerican,
    scope: 'allAccounts',
    filters: 'resets',
    startsAfresh: true,
    label: 'Check_in_history',
    header: {},
    item: { Icon: CheckinHistoryDrawerIcon, order: 3 },
    showsBottomTabs: true,
  }),
];
