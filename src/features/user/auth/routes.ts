import { defineRoute } from '@/core/navigation/routeRows';
import { appIcon } from '@/ui/icons/routeIcons';
import { SplashScreen } from './screens/SplashScreen';

export const authRoutes = [
  defineRoute({ name: 'SplashScreen', place: 'root', component: SplashScreen }),
  defineRoute({
    name: 'LoginScreen',
    place: 'root',
    load: () => import('./screens/LoginScreen'),
    // So that nothing of the last session is still there under the login.
    options: { animation: 'none' },
  }),
  defineRoute({
    name: 'SessionManagementScreen',
    place: 'drawer',
    load: () => import('./screens/SessionManagementScreen'),
    scope: 'person',
    label: 'session management',
    item: { Icon: appIcon('multiple_session'), order: 5 },
    header: {},
    startsAfresh: true,
  }),
];
