/*
 * Draws the password half of the login form and keeps no state of its own. The text, its
 * visibility and its validity are read from loginForm, and typing, the eye button and the
 * keyboard's submit key go back to it. Submitting here calls the same onLoginPress as the button
 * in LoginActionComponent.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { TextInput, TouchableOpacity, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { capitalize } from '@/ui/text/textCase';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import type { LoginForm } from '../hooks/useLoginForm';
import { FormField } from './FormField';
import { ResetPasswordLink } from './ResetPasswordLink';
import { useInputStyle } from './useInputStyle';

interface Props {
  loginForm: LoginForm;
  /**
   * The link, when shown, receives the user name as the form holds it at that render.
   */
  showResetLink?: boolean;
}

export function PasswordInput({ loginForm, showResetLink = false }: Props) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useInputStyle();
  // Drives the masking, the button's label and its icon together. Label and icon name what a press
  // will do: visible text goes with "Hide password" and "eye-off".
  const { isPasswordVisible } = loginForm;
  // Stays below the hooks, which must run in the same order on every render, whichever way of
  // signing in is on.
  if (loginForm.toggleOtpCheckBox) return null;

  return (
    <View>
      <FormField error={!loginForm.isPasswordValid && 'invalid password'}>
        <TextInput
          ref={loginForm.passwordRef}
          value={loginForm.pwd}
          onChangeText={loginForm.handlePwdChange}
          placeholder={capitalize(t('password'))}
          placeholderTextColor={colors.muted_text}
          secureTextEntry={!isPasswordVisible}
          autoComplete="password"
          autoCorrect={false}
          autoCapitalize="none"
          onSubmitEditing={loginForm.onLoginPress}
          style={styles.input}
        />
        <TouchableOpacity
          role="button"
          aria-label={isPasswordVisible ? 'Hide password' : 'Show password'}
          hitSlop={10}
          onPress={loginForm.togglePassword}
        >
          <MaterialCommunityIcons
            name={isPasswordVisible ? 'eye-off' : 'eye'}
            size={25}
            color={colors.offline}
          />
        </TouchableOpacity>
      </FormField>
      {showResetLink ? <ResetPasswordLink username={loginForm.username} /> : null}
    </View>
  );
}
