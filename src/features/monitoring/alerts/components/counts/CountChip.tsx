import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { convertToLocaleString } from '@/core/format/numbers';
import type { CountEntry } from '@/features/monitoring/alerts/list/transformData';
import { useTranslation } from '@/i18n';
import { ChipWithCount } from '@/ui/controls/ChipWithCount';

interface CountChipProps {
  item: CountEntry;
  isSelected: boolean;
  onPress: () => void;
}

export function CountChip({ item: { displayLabel, value }, isSelected, onPress }: CountChipProps) {
  const { t } = useTranslation();
  const analytics = useMixpanel();
  return (
    <ChipWithCount
      label={t(displayLabel.toLowerCase()).toUpperCase()}
      count={convertToLocaleString(value)}
      isSelected={isSelected}
      onPress={() => {
        analytics?.track(`AppV2: Alerts Select Chip - ${displayLabel}`);
        onPress();
      }}
    />
  );
}
