/*
 * Lets a signed-in user replace a password and follows the request through the store. The typed
 * texts live in local state, and their errors are worked out anew on each render. Pressing the
 * button dispatches `changePasswordStart`; the outcome comes back as `passwordChanged` or `error`
 * under `userSettings`, and an effect turns it into a snackbar. The route must bring `username`
 * and `accountId`, since both go into the request unchanged.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { showAlert } from '@/core/http/sessionAlert';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useTranslation } from '@/i18n';
import { showNativeAlert } from '@/platform/alert';
import { ActionButton } from '@/ui/controls/ActionButton';
import { FormPage } from '@/ui/controls/FormPage';
import { showSnackbar } from '@/ui/controls/snackbar';
import { TextField } from '@/ui/controls/TextField';
import { PasswordRules } from '../components/PasswordRules';
import { getPasswordErrors } from '../passwordErrors';
import { changePasswordStart, resetChangePasswordStatus } from '../state/userSettings';
import { isAllowedPassword } from '../validatePassword';

export function ChangePasswordScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { username, accountId } = useRoute<RouteProp<RouteParamList, 'ChangePasswordScreen'>>().params;
  const loading = useStateAtPath('userSettings.loading') ?? false;
  const passwordChanged = useStateAtPath('userSettings.passwordChanged');
  const error = useStateAtPath('userSettings.error');

  // Undefined means that the field was never touched, while an empty text means that it was typed
  // in and cleared. The errors of this field and of the confirmation show only in the second case,
  // so a fresh form opens without them.
  const [currentPassword, setCurrentPassword] = useState<string>();
  const [typedPassword, setTypedPassword] = useState('');
  const [typedConfirmation, setTypedConfirmation] = useState<string>();
  // A login sends its password trimmed, so blanks around a new one would lock its owner out.
  const newPassword = typedPassword.trim();
  // Untouched fields are checked as empty texts. The button looks at all of these errors,
  // including those that the fields still hide, so it can be disabled while no error is visible.
  // The confirmation is trimmed like the new password; otherwise "abc " typed twice would compare
  // "abc" with "abc ".
  const errors = getPasswordErrors({
    currentPassword: currentPassword ?? '',
    newPassword,
    confirmPassword: typedConfirmation?.trim() ?? '',
  });
  // Passes an absent error through untranslated, so that a field without an error gets no text.
  const translated = (text: string | undefined) => text && t(text);

  useEffect(() => {
    dispatch(resetChangePasswordStatus());
  }, [dispatch]);

  // Success is looked at first, so an error that stands beside it isn't shown.
  useEffect(() => {
    if (passwordChanged) {
      showSnackbar(t('Password Updated'), { color: 'snackbarGreen' });
      showAlert();
    } else if (error) {
      showSnackbar(error, { color: 'error' });
      // The effect runs again only when a dependency changes. Without a reset between two
      // attempts, a second failure with the same text would leave `error` as it was and show no
      // snackbar.
      dispatch(resetChangePasswordStatus());
    }
  }, [passwordChanged, error, dispatch, t]);

  // The current password goes out exactly as typed, blanks included; only the new one is trimmed.
  // The confirmation is checked here on the screen and isn't sent.
  const update = () =>
    dispatch(
      changePasswordStart({
        old_pwd: currentPassword ?? '',
        new_pwd: newPassword,
        username,
        acc_id: accountId,
        lang: 'en',
      }),
    );

  // The new password and its confirmation stay disabled until a current password is typed.
  // Meanwhile a transparent `Pressable` lies over the new password field and answers a tap with an
  // alert that explains why; it goes away with the first character, or it would keep catching the
  // taps meant for the field.
  return (
    <FormPage
      action={
        <ActionButton
          label="update"
          translatable
          capitalize
          loading={loading}
          disabled={Object.values(errors).some(Boolean)}
          onPress={update}
        />
      }
    >
      <TextField
        isSecret
        autoFocus
        autoComplete="current-password"
        label={t('Current Password')}
        placeholder={t('enter current password')}
        value={currentPassword ?? ''}
        onChangeText={setCurrentPassword}
        // Not before something has been typed.
        error={currentPassword === undefined ? undefined : translated(errors.currentPassword)}
      />
      <View>
        <TextField
          isSecret
          autoComplete="new-password"
          label={t('New Password')}
          placeholder={t('enter new password')}
          value={typedPassword}
          onChangeText={setTypedPassword}
          disabled={!currentPassword}
          hint={
            currentPassword && newPassword && !isAllowedPassword(newPassword) ? (
              <PasswordRules password={newPassword} />
            ) : null
          }
          error={currentPassword ? translated(errors.newPassword) : undefined}
        />
        {!currentPassword && (
          <Pressable
            accessibilityLabel={t('enter new password')}
            style={StyleSheet.absoluteFill}
            onPress={() =>
              showNativeAlert(
                t('current password required'),
                t('Please enter your current password first'),
                [],
              )
            }
          />
        )}
      </View>
      <TextField
        isSecret
        autoComplete="new-password"
        label={t('Confirm New Password')}
        placeholder={t('enter confirm new password')}
        value={typedConfirmation ?? ''}
        onChangeText={setTypedConfirmation}
        disabled={!currentPassword}
        error={typedConfirmation === undefined ? undefined : translated(errors.confirmPassword)}
      />
    </FormPage>
  );
}
