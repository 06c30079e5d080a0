/*
 * Joins the rows that each feature defines for itself with those of the app's own navigators into
 * one list. Once registered, the rows are picked by their `place`: the modal stack, for example,
 * asks the registry for 'modal'. It must not import this table instead, because this table imports
 * that navigator and the two would form a cycle. A name may occur only once across the lists. A
 * new feature's rows belong after `vehicleListRoutes`, unless its drawer route is meant to become
 * the first.
 */
import { TransitionPresets } from '@react-navigation/stack';
import { defineRoute, type RouteRow } from '@/core/navigation/routeRows';
import { accountOverviewRoutes } from '@/features/customers/accountOverview/routes';
import { accountRoutes } from '@/features/customers/accounts/routes';
import { paymentRoutes } from '@/features/customers/payments/routes';
import { subscriptionRoutes } from '@/features/customers/subscriptions/routes';
import { visitRoutes } from '@/features/customers/visits/routes';
import { fleetMapRoutes } from '@/features/fleet/fleetMap/routes';
import { reportRoutes } from '@/features/fleet/reports/routes';
import { vehicleComparisonRoutes } from '@/features/fleet/vehicleComparison/routes';
import { vehicleListRoutes } from '@/features/fleet/vehicleList/routes';
import { vehicleMapRoutes } from '@/features/fleet/vehicleMap/routes';
import { baseMapRoutes } from '@/features/maps/baseMap/routes';
import { geofenceRoutes } from '@/features/maps/geofences/routes';
import { adBlueRoutes } from '@/features/monitoring/adblue/routes';
import { alertRoutes } from '@/features/monitoring/alerts/routes';
import { deviceRoutes } from '@/features/monitoring/devices/routes';
import { socRoutes } from '@/features/monitoring/evCharge/routes';
import { faultCodeRoutes } from '@/features/monitoring/faultCodes/routes';
import { fuelRoutes } from '@/features/monitoring/fuel/routes';
import { healthRoutes } from '@/features/monitoring/health/routes';
import { notificationRoutes } from '@/features/monitoring/notifications/routes';
import { serviceReminderRoutes } from '@/features/monitoring/serviceReminders/routes';
import { driverManagementRoutes } from '@/features/onboarding/driverManagement/routes';
import { installerRoutes } from '@/features/onboarding/installer/routes';
import { filterRoutes } from '@/features/shared/filters/routes';
import { authRoutes } from '@/features/user/auth/routes';
import { deepLinkingRoutes } from '@/features/user/deepLinking/routes';
import { profileRoutes } from '@/features/user/profile/routes';
import { datePickerRoutes } from '@/ui/datePicker/routes';
import { MainDrawerNavigator } from './drawer/MainDrawerNavigator';
import { MainModalNavigator } from './modal/MainModalNavigator';
import { vehicleTabsRoute } from './vehicleTabs/route';

/**
 * `isNavigator` keeps these rows from being taken for screens: the search for the focused screen
 * goes on to what they show inside. The slide from the bottom belongs to the modal navigator as a
 * whole, as it comes over the drawer. A screen opened later within it moves by its own row's
 * `fromBottom`. The vehicle tabs bring their row from their own folder and sit in the drawer, not
 * at the root.
 */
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
  ...accountRoutes,
  ...visitRoutes,
  ...accountOverviewRoutes,
  ...alertRoutes,
  ...notificationRoutes,
  ...authRoutes,
  ...deepLinkingRoutes,
  ...profileRoutes,
  ...filterRoutes,
  ...vehicleMapRoutes,
  ...baseMapRoutes,
  ...socRoutes,
  ...fuelRoutes,
  ...adBlueRoutes,
  ...fleetMapRoutes,
  ...geofenceRoutes,
  ...vehicleComparisonRoutes,
  ...faultCodeRoutes,
  ...healthRoutes,
  ...reportRoutes,
  ...serviceReminderRoutes,
  ...deviceRoutes,
  ...subscriptionRoutes,
  ...paymentRoutes,
  ...installerRoutes,
  ...driverManagementRoutes,
  ...datePickerRoutes,
  ...navigators,
];
