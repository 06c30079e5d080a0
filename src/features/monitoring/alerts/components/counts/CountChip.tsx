/*
 * Draws one type of alert with its count and tracks taps on it.
 */
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { convertToLocaleString } from '@/core/format/numbers';
import type { CountEntry } from '@/features/monitoring/alerts/list/transformData';
import { useTranslation } from '@/i18n';
import { toUpperCase } from '@/i18n/letterCase';
import { ChipWithCount } from '@/ui/controls/ChipWithCount';

interface CountChipProps {
  item: CountEntry;
  /** False when the counts couldn't be fetched. */
  isKnown: boolean;
  isSelected: boolean;
  onPress: () => void;
}

export function CountChip({ item: { displayLabel, value }, isKnown, isSelected, onPress }: CountChipProps) {
  const { t } = useTranslation();
  const analytics = useMixpanel();
  // The label is lowercased to serve as a translation key, and only the translation is put in
  // capitals. Dashes keep unknown counts apart from a real 0.
  return (
    <ChipWithCount
      label={toUpperCase(t(displayLabel.toLowerCase()))}
      count={isKnown ? convertToLocaleString(value) : '---'}
      isSelected={isSelected}
      onPress={() => {
        // Tracked before the handler runs, so a tap on the chip already selected is recorded too.
        analytics?.track(`AppV2: Alerts Select Chip - ${displayLabel}`);
        onPress();
      }}
    />
  );
}
