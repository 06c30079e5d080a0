/*
 * Draws the app bar of an alert screen: a translated title, whose key is chosen from the alert's
 * type and geofence motion, and a close button.
 */
import { getHeaderTitleKey } from '@/features/monitoring/alerts/details/getHeaderTitleKey';
import { useTranslation } from '@/i18n';
import { toLowerCase } from '@/i18n/letterCase';
import { AppBar } from '@/ui/controls/AppBar';
import { CloseButton } from '@/ui/controls/CloseButton';
import { startCase } from '@/ui/text/textCase';

interface AlertHeaderProps {
  alertType: string;
  geofenceMotion?: string | null;
}

export function AlertHeader({ alertType, geofenceMotion }: AlertHeaderProps) {
  const { t } = useTranslation();
  const title = t(getHeaderTitleKey(alertType, geofenceMotion));
  // Lowered before startCase, so that capitals in the translation don't carry over.
  return <AppBar title={startCase(toLowerCase(title))} end={<CloseButton />} />;
}
