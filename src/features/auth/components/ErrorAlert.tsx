import { useTranslation } from '@/i18n';
import { AlertBox } from '@/ui/controls/AlertBox';
import { UNKNOWN_USER } from '../loginFormState';

/** What went wrong; an unknown user is reported at the user name instead. */
export function ErrorAlert({ errorText }: { errorText: string }) {
  const { t } = useTranslation();
  return <AlertBox type="error" text={errorText.includes(UNKNOWN_USER) ? '' : t(errorText)} />;
}
