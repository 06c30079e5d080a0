import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { LogBox, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { createDriverModule } from '@/features/data/drivers/module';
import { useLogoutAction } from '@/features/user/auth/hooks/useLogoutAction';
import { createLoginModule } from '@/features/user/auth/module';
import { BarButton } from '@/ui/controls/BarButton';
import { ErrorBoundary } from '@/ui/controls/ErrorBoundary';
import { headerOptions } from '../components/headerOptions';
import { createVisionInstallerModule } from '../module';
import { BrismarStack } from './BrismarStack';
import { DunmereScreen } from './DunmereScreen';

export function HeaderLogoutAction() {
  const { logoutHandler } = useLogoutAction();
  return <BarButton icon="logout" label="Logout" onPress={() => logoutHandler()} />;
}

const Stack = createStackNavigator<RouteParamList>();

/** A swipe that one of the later steps bars would otherwise close the whole installation. */
const swipeOptions = (step = 'CameraPairingScreen') =>
  step === 'CameraPairingScreen' ? {} : { gestureEnabled: false };

/** All that the installer's build shows after the login. */
export function PentaricNavigator() {
  // The login's module runs the header's logout.
  const [modules] = useState(() => [
    createVisionInstallerModule(),
    createLoginModule(),
    createDriverModule(),
  ]);

  // Development warnings would cover the camera's pictures.
  useEffect(() => LogBox.ignoreAllLogs(), []);

  return (
    <ModuleLoader modules={modules}>
      <SafeAreaView style={styles.fill}>
        <Stack.Navigator
          screenOptions={{ headerShown: false, cardStyle: styles.fill }}
          screenLayout={({ children }) => <ErrorBoundary>{children}</ErrorBoundary>}
        >
          <Stack.Screen
            name="Dunmere"
            component={DunmereScreen}
            options={headerOptions('Marsolv Installer', {
              hasBackButton: false,
              end: <HeaderLogoutAction />,
            })}
          />
          <Stack.Screen
            name="BrismarStack"
            component={BrismarStack}
            options={({ route }) => swipeOptions(getFocusedRouteNameFromRoute(route))}
          />
        </Stack.Navigator>
      </SafeAreaView>
    </ModuleLoader>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
