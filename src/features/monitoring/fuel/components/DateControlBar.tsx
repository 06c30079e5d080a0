import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { TouchableOpacity } from 'react-native';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';
import { useDatePicker } from '@/ui/datePicker/useDatePicker';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { DEFAULT_PERIOD_NAME, type TankPeriod } from '../tankPeriod';

interface DateControlBarProps {
  timing: TankPeriod;
  onValueChange: (period: DateRangeValue) => void;
}

/** Names a tank's period and opens the picker for another. */
export function DateControlBar({
  timing: { timeString, ...passedTime },
  onValueChange,
}: DateControlBarProps) {
  const styles = useStyles();
  const { openDatePicker } = useDatePicker({ timeEnabled: true, customTabEnabled: false, passedTime });
  return (
    <TouchableOpacity
      role="button"
      testID="period-row"
      onPress={() => openDatePicker(onValueChange)}
      style={styles.row}
    >
      <MaterialCommunityIcons aria-hidden name="calendar" size={26} style={styles.icon} />
      <Typography translate size={15} style={styles.name}>
        {timeString || DEFAULT_PERIOD_NAME}
      </Typography>
      <MaterialCommunityIcons aria-hidden name="pencil" size={20} style={styles.icon} />
    </TouchableOpacity>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    marginTop: 8,
    paddingHorizontal: 15,
    backgroundColor: colors.background,
  },
  icon: { color: colors.backdrop },
  name: { flex: 1 },
}));
