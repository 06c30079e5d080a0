/*
 * Places the vehicle's tabs in the drawer as a navigator whose code is imported on demand.
 */
import { defineRoute } from '@/core/navigation/routeRows';
import { VehicleHeading } from './VehicleHeading';

export const vehicleTabsRoute = defineRoute({
  name: 'VehicleTabsNavigator',
  place: 'drawer',
  scope: 'account',
  isNavigator: true,
  header: { Heading: VehicleHeading, hasBackArrow: true },
  load: () => import('./VehicleTabsNavigator'),
});
