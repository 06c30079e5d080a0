import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { createAmCheckinModule } from '@/features/customers/visits/module';
import { createSpecsModule } from '@/features/data/specifications/module';
import { createWidgetsModule } from '@/features/shared/widgets/module';
import { AMOverviewScreen } from './AMOverviewScreen';

const Tabs = createMaterialTopTabNavigator<RouteParamList>();

const MODULES = [createAmCheckinModule(), createWidgetsModule(), createSpecsModule(false)];

/** The account managers' pages. While there is only one, they need no tab bar. */
export function AMCheckScreen() {
  return (
    <ModuleLoader modules={MODULES}>
      <Tabs.Navigator tabBar={() => null} screenOptions={{ swipeEnabled: false }}>
        <Tabs.Screen name="AMOverviewScreen" component={AMOverviewScreen} options={{ title: 'Overview' }} />
      </Tabs.Navigator>
    </ModuleLoader>
  );
}
