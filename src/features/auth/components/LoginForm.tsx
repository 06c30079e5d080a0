/*
 * Signs a person in by user name and password. Local state holds the two texts and the last error;
 * a press dispatches loginStart, and its two callbacks bring the outcome back. Success leads on to
 * the first screen, while a failure ends up in the alert under the button.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, TextInput } from 'react-native';
import { Button } from 'react-native-paper';
import { useDispatch } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { applyRegionMqttUrl } from '@/core/env/regions';
import { useTranslation } from '@/i18n';
import { AlertBox } from '@/ui/controls/AlertBox';
import { identifyUser } from '../identifyUser';
import { navigateOnLoginBasedOnUserType } from '../navigateOnLogin';
import { loginStart } from '../state/login';

export function LoginForm() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const analytics = useMixpanel();
  const [username, setUsername] = useState('');
  const [pwd, setPwd] = useState('');
  // Empty until a login fails; AlertBox then gets the text as it is, without t().
  const [error, setError] = useState('');

  // Trims only what is sent, so the fields keep what was typed: " ann " goes out as "ann".
  const logIn = () =>
    dispatch(
      loginStart({
        username: username.trim(),
        pwd: pwd.trim(),
        // Opening the next screen comes last, because it resets the navigation that this form is
        // part of.
        onLoginSuccess(user) {
          identifyUser(user, analytics);
          applyRegionMqttUrl();
          navigateOnLoginBasedOnUserType(user);
        },
        onLoginError: (message) => setError(typeof message === 'string' ? message : 'user does not exist.'),
      }),
    );

  return (
    <ScrollView contentContainerStyle={styles.form}>
      <TextInput
        value={username}
        onChangeText={setUsername}
        placeholder={t('enter mobile number or email')}
        autoCapitalize="none"
      />
      <TextInput value={pwd} onChangeText={setPwd} placeholder={t('password')} secureTextEntry />
      <Button mode="contained" onPress={logIn}>
        {t('login')}
      </Button>
      <AlertBox type="error" text={error} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ form: { gap: 16, padding: 24, paddingTop: 80 } });
