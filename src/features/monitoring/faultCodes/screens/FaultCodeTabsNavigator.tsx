import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { FaultCodeDetailsScreen } from './FaultCodeDetailsScreen';

const Tabs = createMaterialTopTabNavigator<RouteParamList>();

/** One tab and no bar: the analytics know a fault's details by the name of that tab. */
export function FaultCodeTabsNavigator() {
  const { params = {} } = useRoute<RouteProp<RouteParamList, 'FaultCodeTabsNavigator'>>();
  return (
    <Tabs.Navigator tabBar={() => null} screenOptions={{ swipeEnabled: false }}>
      <Tabs.Screen name="FaultCodeDetailsScreen" options={{ title: 'Details' }}>
        {() => <FaultCodeDetailsScreen params={params} />}
      </Tabs.Screen>
    </Tabs.Navigator>
  );
}
