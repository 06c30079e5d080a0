import { View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useDispatch } from 'react-redux';
import {
  useFilters,
  useSelectedIds,
  useSubscriptionsCount,
} from '@/features/customers/payments/hooks/selection';
import { ChipRow } from '@/features/customers/subscriptions/components/ChipRow';
import { setShowOnlySelected } from '@/features/customers/subscriptions/state/vehicleSelect';
import type { SubscriptionStatus } from '@/features/customers/subscriptions/types';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export function FilterBar() {
  const dispatch = useDispatch();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const { currentFilterStatus, setCurrentFilterStatus } = useFilters();
  const { dueCount, overdueCount, dueSelected, overdueSelected } = useSubscriptionsCount();
  return (
    <ChipRow style={styles.row}>
      <SelectedItemsChip />
      <View style={styles.divider} />
      <StatusChips
        statuses={[
          { value: 'due', count: `${dueSelected}/${dueCount}`, color: colors.major },
          { value: 'overdue', count: `${overdueSelected}/${overdueCount}`, color: colors.critical },
        ]}
        selectedStatuses={currentFilterStatus}
        setSelectedStatuses={(statuses) => {
          setCurrentFilterStatus(statuses);
          dispatch(setShowOnlySelected(false));
        }}
      />
    </ChipRow>
  );
}

function SelectedItemsChip() {
  const dispatch = useDispatch();
  const { colors } = useAppTheme();
  const { selectedIds } = useSelectedIds();
  const { dueCount, overdueCount } = useSubscriptionsCount();
  const { showOnlySelected, setCurrentFilterStatus } = useFilters();
  const flip = () => {
    dispatch(setShowOnlySelected(!showOnlySelected));
    setCurrentFilterStatus(showOnlySelected ? ['due', 'overdue'] : []);
  };
  const label = `SELECTED ${selectedIds.length} / ${dueCount + overdueCount}`;
  return <Chip label={label} color={colors.primary} isSelected={showOnlySelected} onPress={flip} />;
}

interface StatusChipsProps {
  statuses: { value: SubscriptionStatus; count: string; color: string }[];
  selectedStatuses: readonly SubscriptionStatus[];
  setSelectedStatuses: (statuses: SubscriptionStatus[]) => void;
}

function StatusChips({ statuses, selectedStatuses, setSelectedStatuses }: StatusChipsProps) {
  return statuses.map(({ value, count, color }) => {
    const isSelected = selectedStatuses.includes(value);
    const others = selectedStatuses.filter((status) => status !== value);
    return (
      <Chip
        key={value}
        label={`${value.toUpperCase()} ${count}`}
        color={color}
        isSelected={isSelected}
        onPress={() => setSelectedStatuses(isSelected ? others : [...others, value])}
      />
    );
  });
}

interface ChipProps {
  label: string;
  color: string;
  isSelected: boolean;
  onPress: () => void;
}

function Chip({ label, color, isSelected, onPress }: ChipProps) {
  const { colors } = useAppTheme();
  const styles = useStyles();
  return (
    <TouchableRipple
      borderless
      role="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.chip, isSelected && { backgroundColor: color, borderColor: color }]}
    >
      <Typography semiBold size={13} style={{ color: isSelected ? colors.background : color }}>
        {label}
      </Typography>
    </TouchableRipple>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: { paddingHorizontal: 12, paddingVertical: 6 },
  divider: { width: 1, height: 20, backgroundColor: colors.border },
  chip: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.border,
    backgroundColor: colors.background,
  },
}));
