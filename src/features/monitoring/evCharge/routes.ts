import { defineRoute } from '@/core/navigation/routeRows';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    SocDetailsScreen: undefined;
  }
}

export const socRoutes = [
  defineRoute({
    name: 'SocDetailsScreen',
    place: 'vehicleTab',
    title: 'soc',
    order: 4,
    shownWith: 'soc',
    load: () => import('./screens/SocDetailsScreen'),
  }),
];
