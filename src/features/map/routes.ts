import { defineRoute } from '@/core/navigation/routeRows';
import type { VehicleListQuery } from '@/features/vehicle/types/list';
import type { Coordinate } from '@/platform/map/types';
import { modalTitle } from '@/ui/text/modalTitle';
import type { MapInfoRow, TerritoryParams, VehicleTabName } from './types';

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
        }
      | undefined;
    MapInfoScreen:
      | { title?: string; data?: readonly MapInfoRow[]; markerCoordinates?: Coordinate }
      | undefined;
  }
}

export const mapRoutes = [
  defineRoute({
    name: 'MapScreen',
    place: 'vehicleTab',
    title: 'map',
    order: 1,
    filters: 'keeps',
    load: () => import('./screens/MapScreen'),
  }),
  defineRoute({
    name: 'MapInfoScreen',
    place: 'modal',
    header: { title: (t, params) => params?.title ?? modalTitle('details')(t), look: 'flat' },
    fromBottom: true,
    load: () => import('./screens/MapInfoScreen'),
  }),
];
