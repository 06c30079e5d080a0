import { defineRoute } from '@/core/navigation/routeRows';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    DeviceScreen: undefined;
    RawLogsScreen: undefined;
  }
}

export const deviceRoutes = [
  defineRoute({
    name: 'DeviceScreen',
    place: 'vehicleTab',
    title: 'device',
    testID: 'device-tab',
    order: 8,
    shownWith: 'internalLogs',
    load: () => import('./screens/DeviceScreen'),
  }),
  defineRoute({
    name: 'RawLogsScreen',
    place: 'vehicleTab',
    title: 'raw logs',
    testID: 'raw-logs-tab',
    order: 9,
    shownWith: 'internalLogs',
    load: () => import('./screens/RawLogsScreen'),
  }),
];
