import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { useLogoutAction } from '@/features/user/auth/hooks/useLogoutAction';
import { useTranslation } from '@/i18n';
import { AppBar } from '@/ui/controls/AppBar';
import { BarButton } from '@/ui/controls/BarButton';
import { LogoutButton } from '../components/LogoutButton';
import { LogoutConfirmationModal } from '../components/LogoutConfirmationModal';
import { ChangePasswordScreen } from './ChangePasswordScreen';
import { NotificationPhoneScreen } from './NotificationPhoneScreen';
import { ProfileMobileOtpVerification } from './ProfileMobileOtpVerification';
import { ProfileSettingsScreen } from './ProfileSettingsScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    ProfileSettingsStack: NestedRoute | undefined;
  }
}

const Stack = createStackNavigator<RouteParamList>();

const FORMS = [
  { name: 'ChangePasswordScreen', component: ChangePasswordScreen, title: 'password management' },
  {
    name: 'ProfileMobileOtpVerification',
    component: ProfileMobileOtpVerification,
    title: 'update login phone',
  },
  { name: 'NotificationPhoneScreen', component: NotificationPhoneScreen, title: 'update notification phone' },
] as const;

/** What a person sees and changes of themselves, and the way out of the session. */
export function ProfileSettingsStack() {
  const { t } = useTranslation();
  const { logoutHandler } = useLogoutAction();
  const [isAsking, setAsking] = useState(false);
  /** Ends with this stack. */
  const [isLeaving, setLeaving] = useState(false);

  return (
    <>
      <Stack.Navigator screenOptions={{ cardStyle: { flex: 1 } }}>
        <Stack.Screen
          name="ProfileSettingsScreen"
          component={ProfileSettingsScreen}
          options={{
            header: ({ navigation }) => (
              <AppBar
                title={t('profile settings')}
                numberOfLines={2}
                start={<BarButton icon="chevron-left" label={t('back')} onPress={navigation.goBack} />}
                end={<LogoutButton isBusy={isLeaving} onPress={() => setAsking(true)} />}
              />
            ),
          }}
        />
        {FORMS.map(({ name, component, title }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            options={{
              header: ({ navigation }) => (
                <AppBar
                  title={t(title)}
                  numberOfLines={2}
                  end={<BarButton icon="close" label={t('close')} onPress={navigation.goBack} />}
                />
              ),
            }}
          />
        ))}
      </Stack.Navigator>
      <LogoutConfirmationModal
        visible={isAsking}
        onCancel={() => setAsking(false)}
        onConfirm={() => {
          setAsking(false);
          setLeaving(true);
          logoutHandler();
        }}
      />
    </>
  );
}
