import { useTranslation } from '@/i18n';
import { AlertBox } from '@/ui/controls/AlertBox';
import type { LoginForm } from '../hooks/useLoginForm';
import { isUserUnknown } from '../loginFormState';

/** What went wrong; an unknown user is reported at the user name instead. */
export function ErrorAlert({ loginForm }: { loginForm: LoginForm }) {
  const { t } = useTranslation();
  return <AlertBox type="error" text={isUserUnknown(loginForm) ? '' : t(loginForm.errorText)} />;
}
