/*
 * Places the fuel screen among the vehicle's tabs; its code is imported only when `load` is
 * called.
 */
import { defineRoute } from '@/core/navigation/routeRows';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /**
     * No parameters: the screen takes its vehicle from the store.
     */
    FuelDetailsScreen: undefined;
  }
}

export const fuelRoutes = [
  defineRoute({
    name: 'FuelDetailsScreen',
    place: 'vehicleTab',
    title: 'fuel',
    order: 5,
    shownWith: 'fuel',
    filters: 'keeps',
    load: () => import('./screens/FuelDetailsScreen'),
  }),
];
