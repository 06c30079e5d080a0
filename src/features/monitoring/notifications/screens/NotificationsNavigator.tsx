import { createStackNavigator } from '@react-navigation/stack';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { useTranslation } from '@/i18n';
import { ErrorBoundary } from '@/ui/controls/ErrorBoundary';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { NotificationFilterTypes } from './NotificationFilterTypes';
import { NotificationScreen } from './NotificationScreen';
import { NotificationSettingsFiltersScreen } from './NotificationSettingsFiltersScreen';
import { NotificationSettingsScreen } from './NotificationSettingsScreen';

const Stack = createStackNavigator<RouteParamList>();

const SCREENS = [
  ['NotificationScreen', NotificationScreen, 'Notifications'],
  ['NotificationSettingsScreen', NotificationSettingsScreen, 'Notification Settings'],
  ['NotificationSettingsFiltersScreen', NotificationSettingsFiltersScreen, 'Notification Filters'],
  ['NotificationFilterTypesScreen', NotificationFilterTypes, 'Notification Filters'],
] as const;

/** The list of notifications, and above it their settings. */
export function NotificationsNavigator() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, cardStyle: { flex: 1, backgroundColor: colors.background } }}
      screenLayout={({ children }) => <ErrorBoundary>{children}</ErrorBoundary>}
    >
      {SCREENS.map(([name, component, title]) => (
        <Stack.Screen key={name} name={name} component={component} options={{ title: t(title) }} />
      ))}
    </Stack.Navigator>
  );
}
