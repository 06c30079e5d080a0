/*
 * A form that changes a password, given the current one, a new one and its repetition. The raw
 * text of each field is kept in typed; trimmed copies are derived from it on every render, judged
 * by getPasswordErrors and used for the request. The button stays disabled while any field has an
 * error, and the two lower fields while there is no current password. A failed request ends in a
 * snackbar.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { useTranslation } from '@/i18n';
import { showNativeAlert } from '@/platform/alert';
import { FormPage } from '@/ui/controls/FormPage';
import { showSnackbar } from '@/ui/controls/snackbar';
import { TextField } from '@/ui/controls/TextField';
import { useSave } from '@/ui/controls/useSave';
import { PasswordRules } from '../components/PasswordRules';
import { UpdateButton } from '../components/UpdateButton';
import { getPasswordError } from '../failures';
import { getPasswordErrors, type PasswordForm } from '../passwordErrors';
import { changePasswordStart } from '../state/userSettings';
import { isAllowedPassword } from '../validatePassword';
import { changePasswordWorker } from '../workers';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    /**
     * The screen reads both straight from its params and sends them along, so whoever opens it
     * must pass them.
     */
    ChangePasswordScreen: { username: string; accountId: string };
  }
}

export function ChangePasswordScreen() {
  const { t } = useTranslation();
  const { username, accountId } = useRoute<RouteProp<RouteParamList, 'ChangePasswordScreen'>>().params;
  const { isSending, mustWait, send } = useSave(changePasswordWorker);

  /** A field that was not touched yet is absent. */
  const [typed, setTyped] = useState<Partial<PasswordForm>>({});
  // A login sends its password trimmed: that one is the current one, and blanks around a new one would lock its owner out.
  const currentPassword = typed.currentPassword?.trim() ?? '';
  const newPassword = typed.newPassword?.trim() ?? '';
  const confirmPassword = typed.confirmPassword?.trim() ?? '';
  // These cover the trimmed values: blanks alone count as an empty field, and a trailing blank in
  // the confirmation doesn't make it differ.
  const errors = getPasswordErrors({ currentPassword, newPassword, confirmPassword });

  // Builds the props that the three fields share. An error shows once its field was touched,
  // unless isJudged decides instead; the button reads errors directly, so it is disabled even
  // before a message shows. The value is the raw text, because a trimmed one would swallow a blank
  // while it is being typed.
  const fieldFor = (name: keyof PasswordForm, isJudged?: boolean) => ({
    isSecret: true,
    value: typed[name] ?? '',
    // Replaces this field alone, so the others stay absent until they are touched.
    onChangeText: (text: string) => setTyped({ ...typed, [name]: text }),
    error: (isJudged ?? typed[name] !== undefined) && errors[name] ? t(errors[name]) : undefined,
  });

  // The confirmation isn't sent; it only serves the comparison. The passwords go out trimmed, just
  // as they were judged.
  const update = () => {
    const passwords = { old_pwd: currentPassword, new_pwd: newPassword };
    send(changePasswordStart({ ...passwords, username, acc_id: accountId, lang: 'en' })).catch((failure) =>
      showSnackbar(t(getPasswordError(failure)), { color: 'error' }),
    );
  };

  // The new password is judged as soon as there is a current one, so it is reported as required
  // even before it is touched. Until then its field is disabled, and a Pressable laid over it
  // answers a tap by asking for the current password; it goes away with the first character that
  // isn't blank. The list of rules shows only while a new password has been entered that breaks
  // one of them.
  return (
    <FormPage
      isSending={isSending}
      action={
        <UpdateButton loading={mustWait} disabled={Object.values(errors).some(Boolean)} onPress={update} />
      }
    >
      <TextField
        {...fieldFor('currentPassword')}
        autoFocus
        autoComplete="current-password"
        label={t('Current Password')}
        placeholder={t('enter current password')}
      />
      <View>
        <TextField
          {...fieldFor('newPassword', currentPassword !== '')}
          autoComplete="new-password"
          label={t('New Password')}
          placeholder={t('enter new password')}
          disabled={!currentPassword}
          hint={
            currentPassword && newPassword && !isAllowedPassword(newPassword) ? (
              <PasswordRules password={newPassword} />
            ) : null
          }
        />
        {!currentPassword && (
          <Pressable
            accessibilityLabel={t('enter new password')}
            style={StyleSheet.absoluteFill}
            onPress={() =>
              showNativeAlert(t('current password required'), t('Please enter your current password first'), [
                { text: 'OK' },
              ])
            }
          />
        )}
      </View>
      <TextField
        {...fieldFor('confirmPassword')}
        autoComplete="new-password"
        label={t('Confirm New Password')}
        placeholder={t('enter confirm new password')}
        disabled={!currentPassword}
      />
    </FormPage>
  );
}
