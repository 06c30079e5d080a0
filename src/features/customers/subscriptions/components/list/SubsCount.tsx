/*
 * Shows a row of status chips with their counts, led by one for all statuses. The selection lives
 * in the subscriptions context, which the list reads too, so pressing a chip here narrows the list
 * there. An empty selection stands for all statuses, and several statuses can be chosen at once.
 */
import { StyleSheet } from 'react-native';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useSubsContext } from '@/features/customers/subscriptions/hooks/useSubsContext';
import { useSubscriptionStatusCounts } from '@/features/customers/subscriptions/hooks/useSubscriptionStatusCounts';
import { getStatusColor, getStatusLabel, orderCounts } from '@/features/customers/subscriptions/statuses';
import type { SubscriptionStatus } from '@/features/customers/subscriptions/types';
import { ChipWithCount } from '@/ui/controls/ChipWithCount';
import { CountPlaceholderList } from '@/ui/placeholders/CountPlaceholderList';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { ChipRow } from '../ChipRow';

/**
 * Marks the leading chip. It is never put into the selection; pressing it clears the selection
 * instead.
 */
const ALL = 'all';

interface CountChip {
  value: SubscriptionStatus;
  count: number;
  /**
   * The chip for all statuses has neither label nor colour; CountBar then falls back to its value
   * as the label.
   */
  label?: string;
  color?: string;
}

/** How many subscriptions are in each status; the chips narrow the list. */
export function SubsCount() {
  const { colors } = useAppTheme();
  const mixpanel = useMixpanel();
  const { countList, isCountRealLoading } = useSubscriptionStatusCounts();
  const { selectedLabels, setSelectedLabels } = useSubsContext();

  const toggle = ({ value }: CountChip) => {
    // Returns before the tracking call, so only presses on single statuses are tracked.
    if (value === ALL) return setSelectedLabels([]);
    mixpanel?.track(`AppV2: Subscriptions Select Chip - ${value}`);
    // Pressing a chosen chip removes it, and pressing another adds it at the end: from ['a'],
    // pressing 'b' gives ['a', 'b'], and pressing 'a' then gives ['b'].
    const others = selectedLabels.filter((label) => label !== value);
    setSelectedLabels(selectedLabels.includes(value) ? others : [...others, value]);
  };
  // Keep the chip of a chosen status that has no subscriptions left: the list is still narrowed to it.
  const emptied = selectedLabels
    .filter((label) => countList.every(({ status }) => status !== label))
    .map((status) => ({ status, count: 0 }));
  // A count that is missing or not numeric adds 0, and one given as a string is converted rather
  // than joined on: '3', null and 4 make 7.
  const all = { value: ALL, count: countList.reduce((sum, { count }) => sum + (Number(count) || 0), 0) };
  // The emptied statuses are merged in before ordering, so they take their usual place instead of
  // trailing. An entry without a status gets no chip, though its count is part of the total above.
  const chips = orderCounts([...countList, ...emptied]).flatMap(({ status, count }) =>
    status
      ? {
          value: status,
          count: Number(count) || 0,
          label: getStatusLabel(status),
          color: colors[getStatusColor(status)],
        }
      : [],
  );

  if (isCountRealLoading) return <CountPlaceholderList />;
  // Tests the fetched counts, not the chips, so without any counts the bar is hidden even while a
  // status is chosen.
  if (countList.length === 0) return null;
  return <CountBar data={[all, ...chips]} selectedLabels={selectedLabels} onPress={toggle} />;
}

interface CountBarProps {
  data: CountChip[];
  selectedLabels: readonly SubscriptionStatus[];
  onPress: (chip: CountChip) => void;
}

function CountBar({ data, selectedLabels, onPress }: CountBarProps) {
  return (
    <ChipRow style={styles.bar}>
      {data.map((chip) => (
        <ChipWithCount
          key={chip.value}
          toUpper
          label={chip.label ?? chip.value}
          count={chip.count}
          customColor={chip.color}
          isSelected={chip.value === ALL ? selectedLabels.length === 0 : selectedLabels.includes(chip.value)}
          onPress={() => onPress(chip)}
        />
      ))}
    </ChipRow>
  );
}

const styles = StyleSheet.create({ bar: { height: 50, paddingHorizontal: 12 } });
