import { labelOf } from '@/features/monitoring/fuel/chartTexts';
import { TankStatus } from '@/features/monitoring/fuel/components/TankStatus';
import { useTranslation } from '@/i18n';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { useAdBlueTank } from '../hooks/useAdBlueTank';

export function AdBlueStatus({ vehicleId, reloadData }: { vehicleId: string; reloadData: () => void }) {
  const { t } = useTranslation();
  const tank = useAdBlueTank(vehicleId);
  if (!tank) return null;
  const { percent, color, levelText = '--', capacityText, time } = tank;
  return (
    <TankStatus
      gauge={percent !== undefined && <ProgressBar vertical progress={percent / 100} color={color} />}
      level={{ label: t('adblue left'), text: levelText, color }}
      capacity={capacityText ? { label: labelOf(t, 'Capacity'), text: capacityText } : undefined}
      time={time}
      reloadData={reloadData}
    />
  );
}
