import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useDatePicker } from '@/ui/datePicker/useDatePicker';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { setTimings } from '../state/vehicleComparision';

interface Props {
  disabled?: boolean;
  hideCalendar?: boolean;
}

/** Names the comparison's period, which is the last week until another is picked and wherever no comparison is open. */
export function DateFilterBar({ disabled = false, hideCalendar = false }: Props) {
  const styles = useStyles();
  const { colors } = useAppTheme();
  const dispatch = useDispatch();
  const timings = useStateAtPath('vehicleComparision.timings');
  const { openDatePicker } = useDatePicker({
    disableDay: true,
    passedTime: timings && { startTime: timings.startTime, endTime: timings.endTime },
  });

  return (
    <Pressable
      testID="comparison-period"
      role={disabled ? undefined : 'button'}
      disabled={disabled}
      style={styles.bar}
      onPress={() => openDatePicker((period) => dispatch(setTimings(period)))}
    >
      <Typography size={15} style={styles.label}>
        {timings?.timeString || 'Last 7 Days'}
      </Typography>
      {!hideCalendar && <MaterialCommunityIcons name="calendar" size={23} color={colors.text} />}
    </Pressable>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: 15,
    backgroundColor: colors.white,
  },
  label: { flex: 1 },
}));
