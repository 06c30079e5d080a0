import { ActionButton } from '@/ui/controls/ActionButton';
import type { LoginForm } from '../hooks/useLoginForm';
import { isPartnerBuild } from '../partnerFlags';
import { OtpComponent } from './OtpComponent';

/** The button of the form; once a code was sent, its entry, which the partners' builds open in a dialog instead. */
export function LoginActionComponent({ loginForm }: { loginForm: LoginForm }) {
  if (loginForm.showOtpPopup && !isPartnerBuild) return <OtpComponent loginForm={loginForm} />;
  return (
    <ActionButton
      label={loginForm.toggleOtpCheckBox ? 'send otp' : 'login'}
      translatable
      loading={loginForm.isLoadingVisible}
      onPress={loginForm.onLoginPress}
    />
  );
}
