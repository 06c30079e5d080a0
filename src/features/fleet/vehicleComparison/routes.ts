/*
 * Declares the comparison's place in the app's navigation: a drawer entry with its own navigator,
 * two inner screens, and the route replay as a modal outside that navigator. It also adds their
 * parameters to the shared route types.
 */
import { isVehicleComparisonVisible, SHOW_VEHICLE_COMPARISON } from '@/core/access/vehicleComparison';
import { lazyPart } from '@/core/navigation/lazyScreen';
import { defineInnerRoute, defineRoute } from '@/core/navigation/routeRows';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';
import { appIcon } from '@/ui/icons/routeIcons';
import { modalTitle } from '@/ui/text/modalTitle';
import { setShowBackWarning } from './state/vehicleComparision';

/**
 * Merges into the app-wide interface, so a route name used here needs its entry there to be typed.
 */
declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    'Vehicle Comparison': NestedRoute | undefined;
    /**
     * Neither inner screen takes parameters; the chosen vehicles and the period are read from the
     * store.
     */
    VehicleComparisionScreen: undefined;
    VCComparisionScreen: undefined;
    MapHistoryScreen: { vehicleId?: string; time?: DateRangeValue; isRouteReplay?: boolean } | undefined;
  }
}

export const vehicleComparisonRoutes = [
  defineRoute({
    name: 'Vehicle Comparison',
    place: 'drawer',
    scope: 'account',
    isNavigator: true,
    startsAfresh: true,
    // Both the switch and the account's territory must allow the entry.
    isAvailable: ({ comparisonTerritory }) =>
      SHOW_VEHICLE_COMPARISON && isVehicleComparisonVisible(comparisonTerritory),
    label: 'Vehicle Comparison',
    header: {},
    bottomTab: { title: 'Vehicle Comparison', Icon: appIcon('vehicle_comparison'), order: 5 },
    showsBottomTabs: true,
    load: async () => ({
      'Vehicle Comparison': (await import('./screens/VehicleComparisonNavigator')).VehicleComparisonNavigator,
    }),
  }),
  defineInnerRoute({ name: 'VehicleComparisionScreen', within: 'Vehicle Comparison' }),
  defineInnerRoute({
    name: 'VCComparisionScreen',
    within: 'Vehicle Comparison',
    header: {
      hasBackArrow: true,
      // The arrow only raises a flag in the store; `BackWarningModel`, mounted by that screen,
      // goes with it.
      onBack: (dispatch) => dispatch(setShowBackWarning(true)),
      hidesChatAndBell: true,
      Actions: lazyPart(async () => (await import('./components/comparison/VCMenuList')).VCMenuList),
    },
    showsBottomTabs: false,
  }),
  defineRoute({
    name: 'MapHistoryScreen',
    place: 'modal',
    header: { title: modalTitle('Route Replay'), look: 'flat' },
    fromBottom: true,
    // The dynamic import puts off loading the screen's code until `load` is called.
    load: () => import('./screens/MapHistoryScreen'),
  }),
];
