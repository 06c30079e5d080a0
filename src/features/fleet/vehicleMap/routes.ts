import { defineRoute } from '@/core/navigation/routeRows';
import type { VehicleListQuery } from '@/features/data/vehicle/types/list';
import type { VehicleTabName } from '@/features/shared/bottomSheet/hooks/useShowTab';
import type { TerritoryParams } from './hooks/useIsOTVTab';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /** `getVehicleListpayload` is the request of the list that one came from; the share link searches within it. */
    MapScreen:
      | (TerritoryParams & { vehicleId?: string; getVehicleListpayload?: VehicleListQuery })
      | undefined;
    VehicleTabsNavigator:
      | {
          vehicleId?: string;
          /** The tab to open, and what it is opened with. */
          screen?: VehicleTabName;
          params?: RouteParams['MapScreen'];
          /** For the sheet. */
          isOTVSelected?: boolean;
          /** Makes each entry a new one. */
          timestamp?: number;
          /** In which the vehicle was opened. */
          accountId?: string | null;
        }
      | undefined;
  }
}

export const vehicleMapRoutes = [
  defineRoute({
    name: 'MapScreen',
    place: 'vehicleTab',
    title: 'map',
    testID: 'map-tab',
    order: 1,
    filters: 'keeps',
    load: () => import('./screens/MapScreen'),
  }),
];
