import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { useEffect, useState } from 'react';
import { Animated, Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { ConfigText } from '@/ui/text/ConfigText';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import type { DateRangeValue, PassedTime } from './datePickerOptions';
import { useDatePicker } from './useDatePicker';

const ENTRANCE = 250;

interface DatePickerButtonProps {
  time: PassedTime;
  setTime: (range: DateRangeValue) => void;
  /** Shows clock times, and has the picker offer them. */
  timeEnabled?: boolean;
  futureDisabled?: boolean;
  disabled?: boolean;
  /** Lies over the top of its parent. */
  absolute?: boolean;
  animateOnMount?: boolean;
  /** Its icons are in the primary colour, and its period is bolder. */
  isProminent?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A bar that shows a period and opens the picker for another. */
export function DatePickerButton({
  time,
  setTime,
  timeEnabled = false,
  futureDisabled = false,
  disabled,
  absolute,
  animateOnMount,
  isProminent,
  containerStyle,
}: DatePickerButtonProps) {
  const styles = useStyles();
  const iconStyle = isProminent ? styles.prominentIcon : styles.icon;
  const { openDatePicker } = useDatePicker({ timeEnabled, futureDisabled, passedTime: time });
  const [opacity] = useState(() => new Animated.Value(animateOnMount ? 0 : 1));
  useEffect(() => {
    if (!animateOnMount) return;
    Animated.timing(opacity, { toValue: 1, duration: ENTRANCE, useNativeDriver: true }).start();
  }, [animateOnMount, opacity]);

  return (
    <Animated.View style={[styles.bar, absolute && styles.pinned, containerStyle, { opacity }]}>
      <Pressable
        testID="date-picker-button"
        role="button"
        disabled={disabled}
        onPress={() => openDatePicker(setTime)}
        style={styles.content}
      >
        <MaterialCommunityIcons name="calendar" size={23} style={iconStyle} />
        <ConfigText.DateRange
          startTime={time.startTime}
          endTime={time.endTime}
          onlyShow={timeEnabled ? undefined : 'date'}
          {...(isProminent && { semiBold: true, size: 15 })}
          style={styles.range}
        />
        <MaterialCommunityIcons name="pencil" size={20} style={iconStyle} />
      </Pressable>
    </Animated.View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: { zIndex: 1, backgroundColor: colors.white, boxShadow: '0 1px 2px rgba(0, 0, 0, 0.12)' },
  pinned: { position: 'absolute', top: 0, left: 0, right: 0 },
  // Two dates with their times just fit one line of a phone 360 wide.
  content: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 50, paddingHorizontal: 12 },
  icon: { color: colors.backdrop },
  prominentIcon: { color: colors.primary },
  range: { flex: 1 },
}));
