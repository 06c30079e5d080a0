import { defineRoute } from '@/core/navigation/routeRows';
import { materialIcon } from '@/ui/icons/routeIcons';
import { AccountScreen } from './screens/AccountScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    AccountScreen: undefined;
  }
}

export const accountRoutes = [
  defineRoute({
    name: 'AccountScreen',
    place: 'drawer',
    // The first screen of those who work across several accounts: loading it late would only add a wait.
    component: AccountScreen,
    scope: 'allAccounts',
    label: 'Accounts',
    header: {},
    item: { Icon: materialIcon('account-outline'), order: 1 },
  }),
];
