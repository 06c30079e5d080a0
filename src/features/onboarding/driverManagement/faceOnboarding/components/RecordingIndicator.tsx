/*
 * Shows a REC badge with a pulsing dot while its caller says that a recording runs, and renders
 * nothing otherwise.
 */
import { Animated, StyleSheet, View, type ViewProps } from 'react-native';
import { useBlinkAnimation } from '@/ui/controls/useBlinkAnimation';
import { Typography } from '@/ui/text/Typography';

/**
 * A component of its own, so that the animation hook runs just while the badge is mounted and
 * isn't skipped by the early return below.
 */
const PulsingDot = () => <Animated.View style={[styles.dot, { opacity: useBlinkAnimation() }]} />;

export function RecordingIndicator({ isVisible, style, ...layout }: ViewProps & { isVisible: boolean }) {
  if (!isVisible) return null;
  return (
    <View {...layout} style={[styles.box, style]}>
      <PulsingDot />
      <Typography semiBold size={16} style={styles.text}>
        REC
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderWidth: 2,
    borderColor: 'red',
    borderRadius: 8,
    backgroundColor: 'white',
  },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: 'red' },
  text: { color: 'red' },
});
