/*
 * Draws a thin bar along the top edge that shrinks to nothing in `POPUP_DURATION`, which comes
 * from the popup's hook. The animation starts when the bar mounts, so it tells the right time only
 * if it mounts as the popup opens.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { POPUP_DURATION } from '@/features/customers/subscriptions/hooks/useReminderPopup';
import { isCritical, type Severity } from '@/features/customers/subscriptions/severity';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Shows the popup's time running out; it closes nothing. */
export function CountdownProgressBar({ severity }: { severity: Severity }) {
  const { colors } = useAppTheme();
  // Created once and kept in state; a new value at each render would put the bar back to full. It
  // is the share of time left: 0.5 at half time, as the easing is linear.
  const [left] = useState(() => new Animated.Value(1));
  const color = isCritical(severity) ? colors.critical : colors.major;

  useEffect(() => {
    const countdown = Animated.timing(left, {
      toValue: 0,
      duration: POPUP_DURATION,
      easing: Easing.linear,
      useNativeDriver: true,
      isInteraction: false,
    });
    countdown.start();
    return () => countdown.stop();
  }, [left]);

  // The native driver can't animate a width, so the bar is scaled, with its origin at the left to
  // keep that end in place.
  return (
    <View role="timer" style={[styles.track, { backgroundColor: hexToRgbA(color, 0.3) }]}>
      <Animated.View style={[styles.bar, { backgroundColor: color, transform: [{ scaleX: left }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { position: 'absolute', top: 0, left: 0, right: 0, height: 5 },
  bar: { flex: 1, transformOrigin: 'left' },
});
