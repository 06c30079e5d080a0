import { defineRoute } from '@/core/navigation/routeRows';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';
import { modalTitle } from '@/ui/text/modalTitle';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    MapHistoryScreen: { vehicleId?: string; time?: DateRangeValue; isRouteReplay?: boolean } | undefined;
  }
}

export const vehicleComparisonRoutes = [
  defineRoute({
    name: 'MapHistoryScreen',
    place: 'modal',
    header: { title: modalTitle('Route Replay'), look: 'flat' },
    fromBottom: true,
    load: () => import('./screens/MapHistoryScreen'),
  }),
];
