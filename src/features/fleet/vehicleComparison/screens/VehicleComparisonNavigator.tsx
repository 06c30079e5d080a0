/*
 * Hosts the selection screen and the comparison screen in one stack, wrapped in the loader of the
 * store modules that they read. Each screen has its own error boundary, so a failure while
 * rendering one leaves the stack standing.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { createLocationHistoryModule } from '@/features/maps/tripHistory/module';
import { ErrorBoundary } from '@/ui/controls/ErrorBoundary';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { VehicleListViewModel } from '../components/VehicleListViewModel';
import { createVehicleComparisonModule } from '../module';
import { VCComparisionScreen } from './VCComparisionScreen';
import { VehicleComparisionScreen } from './VehicleComparisionScreen';

const Stack = createStackNavigator<RouteParamList>();

/**
 * Kept outside the component so that the loader gets the same function on every render; the
 * modules themselves are created when it is called.
 */
const createModules = () => [createVehicleComparisonModule(), createLocationHistoryModule()];

/** One visit to the comparison: its state comes and goes with it. The drawer draws the header. */
export function VehicleComparisonNavigator() {
  const { colors } = useAppTheme();
  // The vehicle list stands beside the stack, so it isn't unmounted when the stack moves between
  // screens.
  return (
    <>
      <ModuleLoader modules={createModules}>
        <Stack.Navigator
          screenOptions={{
            headerShown: false,
            // A swipe would pass the warning by.
            gestureEnabled: false,
            cardStyle: { flex: 1, backgroundColor: colors.lightBackground },
          }}
          screenLayout={({ children }) => <ErrorBoundary>{children}</ErrorBoundary>}
        >
          <Stack.Screen name="VehicleComparisionScreen" component={VehicleComparisionScreen} />
          <Stack.Screen name="VCComparisionScreen" component={VCComparisionScreen} />
        </Stack.Navigator>
      </ModuleLoader>
      <VehicleListViewModel />
    </>
  );
}
