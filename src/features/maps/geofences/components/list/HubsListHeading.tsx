/*
 * Renders the translated title of the geofence list as a bar title.
 */
import { useTranslation } from '@/i18n';
import { BarTitle } from '@/ui/controls/BarTitle';

export function HubsListHeading() {
  const { t } = useTranslation();
  return <BarTitle>{t('geofence list')}</BarTitle>;
}
