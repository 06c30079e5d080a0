import { useUserInConfig } from '@/core/config/ConfigProvider';
import { popTo } from '@/core/navigation/navigation';
import { useTranslation } from '@/i18n';
import { BarButton } from '@/ui/controls/BarButton';
import { hasNotifications } from '../access';

/** Opens the list, also when the settings were left open above it. */
export function NotificationBell() {
  const { t } = useTranslation();
  if (!hasNotifications(useUserInConfig())) return null;
  return (
    <BarButton icon="bell-outline" label={t('Notifications')} onPress={() => popTo('NotificationScreen')} />
  );
}
