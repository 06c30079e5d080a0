import { defineRoute } from '@/core/navigation/routeRows';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    AdBlueScreen: undefined;
  }
}

export const adBlueRoutes = [
  defineRoute({
    name: 'AdBlueScreen',
    place: 'vehicleTab',
    title: 'adblue',
    order: 6,
    shownWith: 'adblue',
    filters: 'keeps',
    load: () => import('./screens/AdBlueScreen'),
  }),
];
