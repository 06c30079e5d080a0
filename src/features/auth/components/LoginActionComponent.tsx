import { ActionButton } from '@/ui/controls/ActionButton';
import type { LoginForm } from '../hooks/useLoginForm';
import { OtpComponent } from './OtpComponent';

/** The button of the form; once a code was sent, its entry. */
export function LoginActionComponent({ loginForm }: { loginForm: LoginForm }) {
  if (loginForm.showOtpPopup) return <OtpComponent loginForm={loginForm} />;
  return (
    <ActionButton
      label={loginForm.toggleOtpCheckBox ? 'send otp' : 'login'}
      translatable
      loading={loginForm.isLoadingVisible}
      onPress={loginForm.onLoginPress}
    />
  );
}
