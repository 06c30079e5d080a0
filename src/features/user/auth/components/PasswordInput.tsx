/*
 * Shows the password field of the login form, with an optional reset link below it. Text, validity
 * and submission all belong to the form, so pressing the keyboard's submit key runs the same
 * onLoginPress handler the form provides.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n';
import { TextField } from '@/ui/controls/TextField';
import { withOneCapital } from '@/ui/text/textCase';
import type { LoginForm } from '../hooks/useLoginForm';
import { ResetPasswordLink } from './ResetPasswordLink';

interface Props {
  loginForm: LoginForm;
  showResetLink?: boolean;
}

export function PasswordInput({ loginForm: { passwordRef, ...loginForm }, showResetLink = false }: Props) {
  const { t } = useTranslation();
  // In one-time code mode there is no password to ask for. The hook above must stay before this
  // return, as the mode can change between renders.
  if (loginForm.toggleOtpCheckBox) return null;

  return (
    <View>
      <TextField
        ref={passwordRef}
        isSecret
        autoComplete="password"
        placeholder={withOneCapital(t('password'))}
        value={loginForm.pwd}
        onChangeText={loginForm.handlePwdChange}
        onSubmitEditing={loginForm.onLoginPress}
        error={loginForm.isPasswordValid ? undefined : withOneCapital(t('invalid password'))}
      />
      {showResetLink ? <ResetPasswordLink username={loginForm.username} /> : null}
    </View>
  );
}
