import { TransitionPresets } from '@react-navigation/stack';
import { defineRoute, type RouteRow } from '@/core/navigation/routeRows';
import { adBlueRoutes } from '@/features/adblue/routes';
import { alertRoutes } from '@/features/alerts/routes';
import { authRoutes } from '@/features/auth/routes';
import { deepLinkingRoutes } from '@/features/deepLinking/routes';
import { faultCodeRoutes } from '@/features/faultCodes/routes';
import { filterRoutes } from '@/features/filters/routes';
import { fleetMapRoutes } from '@/features/fleetMap/routes';
import { fuelRoutes } from '@/features/fuel/routes';
import { geofenceRoutes } from '@/features/geofences/routes';
import { healthRoutes } from '@/features/health/routes';
import { mapRoutes } from '@/features/map/routes';
import { profileRoutes } from '@/features/profile/routes';
import { reportRoutes } from '@/features/reports/routes';
import { socRoutes } from '@/features/soc/routes';
import { tripHistoryRoutes } from '@/features/tripHistory/routes';
import { vehicleListRoutes } from '@/features/vehicleList/routes';
import { datePickerRoutes } from '@/ui/date-picker/routes';
import { MainDrawerNavigator } from './drawer/MainDrawerNavigator';
import { MainModalNavigator } from './modal/MainModalNavigator';
import { vehicleTabsRoute } from './vehicleTabs/route';

const navigators = [
  defineRoute({ name: 'MainDrawer', place: 'root', component: MainDrawerNavigator, isNavigator: true }),
  defineRoute({
    name: 'ModalNavigator',
    place: 'root',
    component: MainModalNavigator,
    isNavigator: true,
    options: TransitionPresets.ModalSlideFromBottomIOS,
  }),
  vehicleTabsRoute,
];

/** The rows of all features. Whoever asks for a drawer route that they don't have gets the first. */
export const ROUTE_TABLE: RouteRow[] = [
  ...vehicleListRoutes,
  ...alertRoutes,
  ...authRoutes,
  ...deepLinkingRoutes,
  ...profileRoutes,
  ...filterRoutes,
  ...mapRoutes,
  ...socRoutes,
  ...fuelRoutes,
  ...adBlueRoutes,
  ...fleetMapRoutes,
  ...geofenceRoutes,
  ...tripHistoryRoutes,
  ...faultCodeRoutes,
  ...healthRoutes,
  ...reportRoutes,
  ...datePickerRoutes,
  ...navigators,
];
