import { useCurrentVehicleField } from '@/features/data/vehicle/hooks/useCurrentVehicleField';
import { SheetCard } from '@/features/shared/bottomSheet/components/SheetCard';
import { useTranslation } from '@/i18n';
import { Pill } from './Pill';

/** Shows only while something is wrong with the tracking device. */
export function ConnectionStatusCard() {
  const { t } = useTranslation();
  const status = useCurrentVehicleField('connection_status.info_string');
  if (status === 'Connected') return null;
  return (
    <SheetCard title={t('connection status')}>
      {status ? <Pill text={t(status)} color="fault_icon" /> : null}
    </SheetCard>
  );
}
