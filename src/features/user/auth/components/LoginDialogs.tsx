import type { LoginForm } from '../hooks/useLoginForm';
import { isPartnerBuild } from '../partnerFlags';
import { LoginOTPModal } from './LoginOTPModal';
import { SessionModal } from './SessionModal';

/** What opens over a login form. A one-time code can be right and yet other sessions block the login. */
export function LoginDialogs({ loginForm }: { loginForm: LoginForm }) {
  if (!loginForm.showOtpPopup || !isPartnerBuild) return <SessionModal />;
  return (
    <LoginOTPModal loginForm={loginForm}>
      <SessionModal />
    </LoginOTPModal>
  );
}
