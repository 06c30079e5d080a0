import { useCurrentVehicleId } from '@/core/store/selectors';
import { useAdBlueTank } from '@/features/monitoring/adblue/hooks/useAdBlueTank';
import { ReadingAge, SheetCard } from '@/features/shared/bottomSheet/components/SheetCard';
import { useShowTab } from '@/features/shared/bottomSheet/hooks/useShowTab';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';
import { LevelRow } from './LevelRow';

export function AdBlueCard() {
  const { t } = useTranslation();
  const tank = useAdBlueTank(useCurrentVehicleId());
  const showTab = useShowTab('AdBlueScreen');
  if (!tank) return null;

  const { percent, color, levelText, capacityText = '--', time } = tank;
  return (
    <SheetCard testID="adblue-card" title={t('adblue')} beside={<ReadingAge time={time} />} onPress={showTab}>
      {percent === undefined ? (
        <Typography>{`${levelText ?? '--'} of Adblue left`}</Typography>
      ) : (
        <LevelRow
          ratio={percent / 100}
          percentText={`${Math.round(percent)}%`}
          {...{ color, levelText, capacityText }}
        />
      )}
    </SheetCard>
  );
}
