import { defineRoute } from '@/core/navigation/routeRows';
import { AccountHeading } from '@/features/services/session/components/AccountHeading';
import { ionicon } from '@/ui/icons/routeIcons';
import { VehicleScreen } from './screens/VehicleScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    VehicleScreen:
      | {
          /** The caller has the accounts already, and has emptied the list itself. */
          cancelFetchAccounts?: boolean;
          searchText?: string;
          clearPreviousSearch?: number | boolean;
          /** Each new value fetches the first page anew. */
          count?: number;
        }
      | undefined;
  }
}

const Icon = ionicon('car-outline');

export const vehicleListRoutes = [
  defineRoute({
    name: 'VehicleScreen',
    place: 'drawer',
    // The first screen after a start: loading it late would only add a wait.
    component: VehicleScreen,
    scope: 'account',
    filters: 'resets',
    label: 'Vehicles',
    header: { Heading: AccountHeading },
    item: { Icon, order: 8 },
    bottomTab: { title: 'vehicles', Icon, order: 1 },
    showsBottomTabs: true,
  }),
];
