import { defineRoute } from '@/core/navigation/routeRows';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import type { Coordinate, Region } from '@/platform/map/types';
import { appIcon } from '@/ui/icons/routeIcons';
import { modalTitle } from '@/ui/text/modalTitle';
import { GeofenceExport } from './components/list/GeofenceExport';
import { HubsListHeading } from './components/list/HubsListHeading';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    HubsListScreen: undefined;
    CreateGeofenceScreen: {
      /** Where its maps begin. */
      initialLocation?: Region;
      /** Of the vehicle that one came from. */
      vehicleLocation?: Coordinate;
      /** With it the form changes that geofence. */
      currentGeofenceDetails?: GeofenceRecord;
    };
    DrawGeofenceScreen: { initialRegion: Region; vehicleLocation?: Coordinate };
    GeofenceDetailsScreen: { geofence: GeofenceRecord };
  }
}

export const geofenceRoutes = [
  defineRoute({
    name: 'HubsListScreen',
    place: 'drawer',
    scope: 'account',
    label: 'Geofence',
    item: { Icon: appIcon('geofence-round'), order: 9 },
    header: { Heading: HubsListHeading, hasBackArrow: true, Actions: GeofenceExport },
    showsBottomTabs: true,
    startsAfresh: true,
    load: () => import('./screens/HubsListScreen'),
  }),
  defineRoute({
    name: 'CreateGeofenceScreen',
    place: 'modal',
    header: {
      title: (t, params) => modalTitle(params.currentGeofenceDetails ? 'update geofence' : 'add geofence')(t),
      look: 'raised',
    },
    fromBottom: true,
    load: () => import('./screens/CreateGeofenceScreen'),
  }),
  defineRoute({
    name: 'DrawGeofenceScreen',
    place: 'modal',
    header: { title: modalTitle('Mark Geofence'), look: 'raised' },
    fromBottom: true,
    load: () => import('./screens/DrawGeofenceScreen'),
  }),
  defineRoute({
    name: 'GeofenceDetailsScreen',
    place: 'modal',
    header: { title: (t, { geofence }) => geofence.tag || modalTitle('Geofence Details')(t), look: 'raised' },
    fromBottom: true,
    load: () => import('./screens/GeofenceDetailsScreen'),
  }),
];
