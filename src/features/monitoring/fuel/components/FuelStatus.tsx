import { useTranslation } from '@/i18n';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { labelOf } from '../chartTexts';
import { getLevelColor } from '../getLevelColor';
import { useFuelTank } from '../hooks/useFuelTank';
import { TankStatus } from './TankStatus';

export function FuelStatus({ vehicleId, reloadData }: { vehicleId: string; reloadData: () => void }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const { ratio, amountText, capacityText, time } = useFuelTank(vehicleId);
  const color = getLevelColor(ratio, { high: colors.accent, middle: colors.minor, low: colors.notification });
  return (
    <TankStatus
      gauge={<ProgressBar vertical progress={ratio} color={color} />}
      level={{ label: labelOf(t, 'fuel left'), text: amountText, color }}
      capacity={{ label: labelOf(t, 'capacity'), text: capacityText }}
      time={time}
      reloadData={reloadData}
    />
  );
}
