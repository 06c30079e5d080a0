/*
 * Declares the linking screen as a transparent root route, so what lies beneath stays visible.
 */
import { defineRoute } from '@/core/navigation/routeRows';
import { LinkingScreen } from './screens/LinkingScreen';

export const deepLinkingRoutes = [
  defineRoute({
    name: 'LinkingScreen',
    place: 'root',
    component: LinkingScreen,
    options: { presentation: 'transparentModal' },
  }),
];
