/*
 * Draws a link under the login form that calls clearSelectedUser.
 */
import { StyleSheet } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import type { LoginForm } from '../hooks/useLoginForm';

/** Leads from a remembered user back to an empty form. */
export function NewUserButton({ loginForm }: { loginForm: LoginForm }) {
  // Nothing shows while no remembered user is chosen, or while a request is loading, so the user
  // can't be swapped out mid-login.
  if (!loginForm.selectedUser || loginForm.isLoadingVisible) return null;
  return (
    <Typography
      translatable
      capitalize
      bold
      accessibilityRole="button"
      size={15}
      color="link"
      onPress={loginForm.clearSelectedUser}
      style={styles.text}
    >
      new user
    </Typography>
  );
}

const styles = StyleSheet.create({ text: { alignSelf: 'center', padding: 6 } });
