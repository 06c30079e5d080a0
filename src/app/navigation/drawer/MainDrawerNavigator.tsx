import {
  createDrawerNavigator,
  type DrawerNavigationOptions,
  type DrawerScreenProps,
} from '@react-navigation/drawer';
import type { ComponentProps } from 'react';
import { StatusBar } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSubscriptionsAvailable } from '@/core/access/subscriptions';
import { useComparisonTerritory } from '@/core/access/vehicleComparison';
import { useCurrentAccountIdInConfig, useUserInConfig } from '@/core/config/ConfigProvider';
import { MAIN_MAP_PAGE } from '@/core/constants/vehicles';
import { isE2eTestRun, isOrtexBuild } from '@/core/env/variants';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { getRoutesIn } from '@/core/navigation/routeRegistry';
import type { DrawerAccess, RowIn } from '@/core/navigation/routeRows';
import { ShownDrawerRoute } from '@/core/navigation/shownDrawerRoute';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { useIsAmericanApi, useIsVideoTelematicsEnabled } from '@/core/store/selectors';
import { createDriverModule } from '@/features/data/drivers/module';
import { createMapModule } from '@/features/data/mapState/module';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { OneSignalHelper } from '@/features/monitoring/notifications/push/OneSignalHelper';
import { OutageBanner } from '@/features/shared/outage/components/OutageBanner';
import { createLoginModule } from '@/features/user/auth/module';
import { createUserSettingsModule } from '@/features/user/profile/module';
import { Later } from '@/ui/controls/Later';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { BottomTabs } from '../bottomTabs/BottomTabs';
import { guardScreen } from '../guardScreen';
import { AccountLayout } from './AccountLayout';
import { AfreshLayout } from './AfreshLayout';
import { CustomDrawer } from './CustomDrawer';
import { getDrawerFrame } from './getDrawerFrame';
import { MainDrawerHeader } from './MainDrawerHeader';
import { PermissionsManager } from './PermissionsManager';

const Drawer = createDrawerNavigator<RouteParamList>();

/** Features whose state every screen of a signed-in person may rely on; the first cards wait for these alone. */
const createFirstModules = () => [createVehicleModule(), createMapModule(MAIN_MAP_PAGE)];
const createSessionModules = () => [createLoginModule(), createDriverModule(), createUserSettingsModule()];

/** The shell of a signed-in session. */
export function MainDrawerNavigator() {
  const { colors } = useAppTheme();
  const styles = useStyles();
  // The bar leads to the screens of one account, and staff have none until they choose it.
  const hasBottomTabs = Boolean(useCurrentAccountIdInConfig()) && isOrtexBuild;
  const access: DrawerAccess = {
    user: useUserInConfig(),
    isAmerican: useIsAmericanApi(),
    comparisonTerritory: useComparisonTerritory(),
    ...useSubscriptionsAvailable(),
    ...useIsVideoTelematicsEnabled(),
  };
  const routes = getRoutesIn('drawer').filter(({ isAvailable }) => !isAvailable || isAvailable(access));

  return (
    <ModuleLoader modules={createFirstModules}>
      {/* The screens go with their person: they would take the emptied state for a reason to fetch. */}
      {access.user && (
        <SafeAreaView style={styles.shell}>
          <Later>{() => <SessionServices />}</Later>
          <StatusBar barStyle="dark-content" />
          <Drawer.Navigator
            backBehavior="history"
            layout={({ state, children }) => {
              const shown = state.routes[state.index];
              return (
                <ShownDrawerRoute value={shown?.name}>
                  {children}
                  {hasBottomTabs && getDrawerFrame(shown).showsBottomTabs && <BottomTabs routes={routes} />}
                </ShownDrawerRoute>
              );
            }}
            drawerContent={(props) => <CustomDrawer {...props} routes={routes} />}
            screenOptions={{ drawerType: 'front', drawerActiveTintColor: colors.primary }}
            screenLayout={guardScreen}
          >
            {routes.map((route) => (
              <Drawer.Screen
                key={route.name}
                name={route.name}
                component={route.component}
                layout={layoutOf(route)}
                options={optionsOf(route, access)}
              />
            ))}
          </Drawer.Navigator>
        </SafeAreaView>
      )}
    </ModuleLoader>
  );
}

const SessionServices = () => (
  <ModuleLoader modules={createSessionModules}>
    <OutageBanner />
    <PermissionsManager />
    <OneSignalHelper />
  </ModuleLoader>
);

const optionsOf =
  ({ label }: RowIn<'drawer'>, access: DrawerAccess) =>
  (screen: Pick<DrawerScreenProps<RouteParamList>, 'route'>): DrawerNavigationOptions => {
    const { header, allowsSwipe } = getDrawerFrame(screen.route);
    return {
      headerShown: header !== undefined,
      header: ({ navigation }) => <MainDrawerHeader {...header} label={label} navigation={navigation} />,
      // Where nothing bars it, the platform decides whether there is a swipe.
      ...(allowsSwipe?.(access) === false && { swipeEnabled: false }),
    };
  };

type Layout = ComponentProps<typeof Drawer.Screen>['layout'];

function layoutOf({ name, scope, startsAfresh }: RowIn<'drawer'>): Layout {
  if (startsAfresh || isE2eTestRun) return (props) => <AfreshLayout {...props} />;
  // The vehicle list follows the account by itself, and stays beneath everything else.
  if (scope === 'allAccounts' || name === 'VehicleScreen') return undefined;
  return (props) => <AccountLayout {...props} />;
}

const useStyles = makeThemedStyles(({ colors }) => ({
  shell: { flex: 1, backgroundColor: colors.background },
}));
