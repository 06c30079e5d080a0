import { createDrawerNavigator } from '@react-navigation/drawer';
import { useState } from 'react';
import { StatusBar } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSubscriptionsAvailable } from '@/core/access/subscriptions';
import { useUserInConfig } from '@/core/config/ConfigProvider';
import { isOrtexBuild } from '@/core/env/variants';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { useIsAmericanApi } from '@/core/store/selectors';
import { createLoginModule } from '@/features/auth/module';
import { OutageBanner } from '@/features/outage/components/OutageBanner';
import { createUserSettingsModule } from '@/features/profile/module';
import { useTranslation } from '@/i18n';
import { startCase } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { BottomTabs } from '../bottomTabs/BottomTabs';
import { AfreshLayout } from './AfreshLayout';
import { CustomDrawer } from './CustomDrawer';
import { DRAWER_ROUTES } from './drawerRoutes';
import { MainDrawerHeader } from './MainDrawerHeader';
import { PermissionsManager } from './PermissionsManager';

const Drawer = createDrawerNavigator<RouteParamList>();

/** Features whose state every screen of a signed-in person may rely on. */
const createSessionModules = () => [createLoginModule(), createUserSettingsModule()];

/** The shell of a signed-in session. */
export function MainDrawerNavigator() {
  const [modules] = useState(createSessionModules);
  const { colors } = useAppTheme();
  const { t } = useTranslation();
  const styles = useStyles();
  const access = {
    user: useUserInConfig(),
    isAmerican: useIsAmericanApi(),
    ...useSubscriptionsAvailable(),
  };
  const routes = DRAWER_ROUTES.filter(({ isAvailable }) => !isAvailable || isAvailable(access));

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
              {isOrtexBuild ? <BottomTabs focusedRoute={state.routes[state.index]?.name} /> : null}
            </>
          )}
          drawerContent={(props) => <CustomDrawer {...props} />}
          screenOptions={{
            drawerType: 'front',
            drawerActiveTintColor: colors.primary,
            header: (props) => <MainDrawerHeader {...props} />,
          }}
        >
          {routes.map(({ name, component, label, icon, hasHeader, startsAfresh }) => (
            <Drawer.Screen
              key={name}
              name={name}
              component={component}
              layout={startsAfresh ? (props) => <AfreshLayout {...props} /> : undefined}
              options={{
                title: label && startCase(t(label.toLowerCase())),
                drawerIcon: icon && (({ color }) => icon(color)),
                headerShown: hasHeader,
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
