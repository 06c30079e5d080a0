import { useAccountInConfig } from '@/core/config/ConfigProvider';
import { useTranslation } from '@/i18n';
import { BarTitle } from '@/ui/controls/BarTitle';

/** Names the account that the person works in, above the screens that show its fleet. */
export function AccountHeading() {
  const { t } = useTranslation();
  const name = useAccountInConfig()?.displayName;
  return <BarTitle>{name || t('Vehicles')}</BarTitle>;
}
