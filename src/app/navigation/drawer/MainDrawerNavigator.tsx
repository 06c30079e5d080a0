import { createDrawerNavigator } from '@react-navigation/drawer';
import { useState } from 'react';
import { StatusBar } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSubscriptionsAvailable } from '@/core/access/subscriptions';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { MAIN_MAP_PAGE } from '@/core/constants/vehicles';
import { isOrtexBuild } from '@/core/env/variants';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { getRoutesIn } from '@/core/navigation/routeRegistry';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { useIsAmericanApi } from '@/core/store/selectors';
import { createDriverModule } from '@/features/data/drivers/module';
import { createMapModule } from '@/features/data/mapState/module';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { OutageBanner } from '@/features/shared/outage/components/OutageBanner';
import { createLoginModule } from '@/features/user/auth/module';
import { createUserSettingsModule } from '@/features/user/profile/module';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { BottomTabs } from '../bottomTabs/BottomTabs';
import { guardScreen } from '../guardScreen';
import { AfreshLayout } from './AfreshLayout';
import { CustomDrawer } from './CustomDrawer';
import { MainDrawerHeader } from './MainDrawerHeader';
import { PermissionsManager } from './PermissionsManager';

const Drawer = createDrawerNavigator<RouteParamList>();

/** Features whose state every screen of a signed-in person may rely on. */
const createSessionModules = () => [
  createLoginModule(),
  createVehicleModule(),
  createMapModule(MAIN_MAP_PAGE),
  createDriverModule(),
  createUserSettingsModule(),
];

/** The shell of a signed-in session. */
export function MainDrawerNavigator() {
  const [modules] = useState(createSessionModules);
  const { colors } = useAppTheme();
  const styles = useStyles();
  const access = {
    user: useUserInConfig(),
    isAmerican: useIsAmericanApi(),
    ...useSubscriptionsAvailable(),
  };
  const routes = getRoutesIn('drawer').filter(({ isAvailable }) => !isAvailable || isAvailable(access));

  return (
    <ModuleLoader modules={modules}>
      <SafeAreaView style={styles.shell}>
        <OutageBanner />
        <PermissionsManager />
        <StatusBar barStyle="dark-content" />
        <Drawer.Navigator
          backBehavior="history"
          layout={({ state, children }) => (
            <>
              {children}
              {isOrtexBuild ? (
                <BottomTabs routes={routes} focusedRoute={state.routes[state.index]?.name} />
              ) : null}
            </>
          )}
          drawerContent={(props) => <CustomDrawer {...props} routes={routes} />}
          screenOptions={{ drawerType: 'front', drawerActiveTintColor: colors.primary }}
          screenLayout={guardScreen}
        >
          {routes.map((route) => (
            <Drawer.Screen
              key={route.name}
              name={route.name}
              component={route.component}
              layout={route.startsAfresh ? (props) => <AfreshLayout {...props} /> : undefined}
              options={{
                headerShown: route.header !== undefined,
                header: ({ navigation }) => <MainDrawerHeader route={route} navigation={navigation} />,
              }}
            />
          ))}
        </Drawer.Navigator>
      </SafeAreaView>
    </ModuleLoader>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  shell: { flex: 1, backgroundColor: colors.background },
}));
