/*
 * Wraps the settings screen in a stack navigator of its own, without a header. The bare import of
 * `../routes` brings in the screen names that `RouteParamList` is checked against.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { RouteParamList } from '@/core/navigation/routeParams';
import '../routes';
import { ProfileSettingsScreen } from './ProfileSettingsScreen';

const Stack = createStackNavigator<RouteParamList>();

export function ProfileSettingsStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="ProfileSettingsScreen" component={ProfileSettingsScreen} />
    </Stack.Navigator>
  );
}
