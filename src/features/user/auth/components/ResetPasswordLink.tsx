/*
 * Asks for a password reset for the address typed as user name and shows the outcome below the
 * link. The request and its answer live in the store under login.resetPassword, while the notice
 * about a missing address is local state. Either kind of message is cleared after five seconds.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { isEmail } from '@/core/format/contacts';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { AlertBox } from '@/ui/controls/AlertBox';
import { Typography } from '@/ui/text/Typography';
import { isPartnerBuild, PARTNER_FLAGS } from '../partnerFlags';
import { clearResetPassword, resetPassword } from '../state/login';

const MESSAGE_TIME = 5000;

/** Has a link to a new password sent to the e-mail address in the form. Only the partners' builds offer it. */
export function ResetPasswordLink({ username }: { username: string }) {
  return isPartnerBuild ? <Link username={username} /> : null;
}

function Link({ username }: { username: string }) {
  const dispatch = useDispatch();
  const reset = useStateAtPath('login.resetPassword');
  const [isAddressMissing, setAddressMissing] = useState(false);
  const isAnswered = Boolean(reset?.loaded || reset?.error);

  // The answer outlives this component in the store, so one left from an earlier visit is cleared
  // on mounting.
  useEffect(() => {
    dispatch(clearResetPassword());
  }, [dispatch]);

  // Starts counting once an answer or error is there, not at the press, so a slow request doesn't
  // shorten the message. Unmounting cancels the timer.
  useEffect(() => {
    if (!isAnswered) return;
    const timer = setTimeout(() => dispatch(clearResetPassword()), MESSAGE_TIME);
    return () => clearTimeout(timer);
  }, [dispatch, isAnswered]);

  // Pressing again while the notice is up doesn't extend it: after presses at 0 and 3 seconds it
  // still goes at 5, as the flag never changed.
  useEffect(() => {
    if (!isAddressMissing) return;
    const timer = setTimeout(() => setAddressMissing(false), MESSAGE_TIME);
    return () => clearTimeout(timer);
  }, [isAddressMissing]);

  const onPressForgotButton = () => {
    const hasAddress = isEmail(username.trim());
    setAddressMissing(!hasAddress);
    // Without a valid address the previous answer is cleared, or an old success message would
    // stand beside the new error.
    dispatch(
      hasAddress ? resetPassword({ username: username.trim(), ...PARTNER_FLAGS }) : clearResetPassword(),
    );
  };

  const errorText = isAddressMissing
    ? 'Please enter registered email and click on Forgot Password'
    : reset?.error
      ? 'Invalid Username'
      : '';
  return (
    <View>
      <Typography
        accessibilityRole="button"
        color="primary"
        size={14}
        onPress={onPressForgotButton}
        style={styles.link}
      >
        Forgot Password?
      </Typography>
      <AlertBox type="success" text={reset?.message} />
      <AlertBox type="error" text={errorText} />
    </View>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-end', paddingVertical: 8 } });
