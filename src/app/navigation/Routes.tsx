import { DefaultTheme, NavigationContainer, type Theme } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { buildConfig } from '@/core/env/buildConfig';
import { navigationRef } from '@/core/navigation/navigation';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { getRoutesIn } from '@/core/navigation/routeRegistry';
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { createPaymentsModule } from '@/features/customers/payments/module';
import { SubscriptionsStrip } from '@/features/customers/subscriptions/components/strip/SubscriptionsStrip';
import {
  createNotificationModule,
  createSubscriptionsModule,
} from '@/features/customers/subscriptions/module';
import { createEntityModule } from '@/features/data/entity/module';
import { createAlertModule } from '@/features/monitoring/alerts/module';
import { createJobExecuterModule } from '@/features/services/jobs/module';
import { createAppUtilsModule } from '@/features/services/uiState/module';
import { createInfraStatusModule } from '@/features/shared/outage/module';
import { useDeepLinking } from '@/features/user/deepLinking/hooks/useDeepLinking';
import { createDeepLinkingModule } from '@/features/user/deepLinking/module';
import { onDeclinedBackButton } from '@/platform/backButton';
import { Later } from '@/ui/controls/Later';
import { AppTheme } from '@/ui/theme/appTheme';
import { UpdateModal } from '../UpdateModal';
import { guardScreen } from './guardScreen';
import { offerRouteGuide } from './offerRouteGuide';
import { shieldNewScreen } from './shieldNewScreen';
import { useAppOpenTracking } from './useAppOpenTracking';
import { useRouteTracking } from './useRouteTracking';

const Stack = createStackNavigator<RouteParamList>();

/** What a link that starts the app needs, and whatever is on screen. */
const createFirstModules = () => [createDeepLinkingModule(), createEntityModule(), createAppUtilsModule()];

/** Other features whose state must exist whatever is on screen. */
const createRootModules = () => [
  createAlertModule(true),
  createPaymentsModule(),
  createNotificationModule(),
  createInfraStatusModule(),
  createSubscriptionsModule(),
  createJobExecuterModule(),
];

const navigationTheme: Theme = {
  ...DefaultTheme,
  colors: {
    ...DefaultTheme.colors,
    primary: AppTheme.colors.primary,
    background: AppTheme.colors.background,
    text: AppTheme.colors.text,
    border: AppTheme.colors.border,
  },
};

export function Routes() {
  return (
    <ModuleLoader modules={createFirstModules}>
      <Later>{() => <UpdateModal />}</Later>
      {/* What stands above the screens takes up the top inset, and each provider measures what is left of it. */}
      <SafeAreaProvider>
        <Later>
          {() => (
            <ModuleLoader modules={createRootModules}>
              <SubscriptionsStrip />
            </ModuleLoader>
          )}
        </Later>
        <RootNavigator />
      </SafeAreaProvider>
    </ModuleLoader>
  );
}

function RootNavigator() {
  const launchKind = useDeepLinking();
  const tracking = useRouteTracking();
  useAppOpenTracking();
  useEffect(() => {
    if (buildConfig.OFFERS_ROUTE_GUIDE === 'true') offerRouteGuide();
  }, []);
  useEffect(() => onDeclinedBackButton(() => navigationRef.canGoBack() && navigationRef.goBack()), []);

  if (launchKind === 'unknown') return null;
  return (
    <SafeAreaProvider>
      <NavigationContainer
        ref={navigationRef}
        theme={navigationTheme}
        documentTitle={{ enabled: false }}
        {...tracking}
        onStateChange={(state) => {
          shieldNewScreen(state);
          tracking.onStateChange();
        }}
      >
        <Stack.Navigator
          initialRouteName={launchKind === 'link' ? 'LinkingScreen' : 'SplashScreen'}
          // In a browser a card grows with its content unless told to fill the window, and lists would never scroll.
          screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}
          screenLayout={guardScreen}
        >
          {getRoutesIn('root').map(({ name, component, options }) => (
            <Stack.Screen key={name} name={name} component={component} options={options} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>
  );
}
