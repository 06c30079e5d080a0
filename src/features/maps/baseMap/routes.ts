/*
 * Registers the modal screen for a single place and adds its parameters to the app-wide
 * `RouteParams` type, so that navigation to it is type-checked.
 */
import { defineRoute } from '@/core/navigation/routeRows';
import type { Coordinate } from '@/platform/map/types';
import { modalTitle } from '@/ui/text/modalTitle';
import type { MapInfoRow } from './types';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    MapInfoScreen:
      | { title?: string; data?: readonly MapInfoRow[]; markerCoordinates?: Coordinate }
      | undefined;
  }
}

export const baseMapRoutes = [
  defineRoute({
    name: 'MapInfoScreen',
    place: 'modal',
    header: { title: (t, params) => params?.title ?? modalTitle('details')(t), look: 'flat' },
    fromBottom: true,
    // The import runs only when `load` is called, which keeps the screen's code out of startup.
    load: () => import('./screens/MapInfoScreen'),
  }),
];
