import { defineRoute } from '@/core/navigation/routeRows';

export const alertRoutes = [
  defineRoute({
    name: 'AlertDetailsScreen',
    place: 'modal',
    load: () => import('./screens/AlertDetailsScreen'),
  }),
];
