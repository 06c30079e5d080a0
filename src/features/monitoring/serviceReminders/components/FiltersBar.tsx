import { ScrollView, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useTranslation } from '@/i18n';
import { toUpperCase } from '@/i18n/letterCase';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useServiceRemindersCount } from '../hooks/useServiceRemindersCount';
import { countOf, STATUS_LOOKS, STATUSES, type StatusSelection, toggleStatus } from '../statuses';

export function FiltersBar({ filters, setFilters }: StatusSelection) {
  const styles = useStyles();
  const { remindersCount } = useServiceRemindersCount();
  return (
    <View style={styles.bar}>
      <ScrollView
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        <StatusChip
          status="all"
          count={remindersCount && countOf(remindersCount, STATUSES)}
          isSelected={filters.length === 0}
          onPress={() => setFilters([])}
        />
        {STATUSES.map((status) => (
          <StatusChip
            key={status}
            status={status}
            count={remindersCount && countOf(remindersCount, [status])}
            isSelected={filters.includes(status)}
            onPress={() => setFilters(toggleStatus(filters, status))}
          />
        ))}
      </ScrollView>
    </View>
  );
}

interface StatusChipProps {
  status: keyof typeof STATUS_LOOKS;
  /** Unset while nobody knows it. */
  count: number | undefined;
  isSelected: boolean;
  onPress: () => void;
}

function StatusChip({ status, count, isSelected, onPress }: StatusChipProps) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const { label, color } = STATUS_LOOKS[status];
  const backgroundColor = hexToRgbA(isSelected ? colors[color] : colors.background, 0.15);
  return (
    <TouchableRipple
      borderless
      role="tab"
      aria-selected={isSelected}
      onPress={onPress}
      style={[styles.chip, isSelected && styles.selected, { backgroundColor }]}
    >
      <Typography semiBold size={14} color={isSelected ? color : 'text'}>
        {`${toUpperCase(t(label))}  ${count ?? '---'}`}
      </Typography>
    </TouchableRipple>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: { borderBottomWidth: 1, borderColor: colors.border_color, backgroundColor: colors.background },
  row: { gap: 6, paddingVertical: 8, paddingHorizontal: 12 },
  chip: {
    height: 34,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 17,
    borderWidth: 0.5,
    borderColor: colors.border,
  },
  selected: { borderColor: 'transparent' },
}));
