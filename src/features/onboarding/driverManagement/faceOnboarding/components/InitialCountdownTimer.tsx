/*
 * Counts down the seconds of the first wait in a disc over the ring. It keeps its own clock,
 * started on mounting, and takes just the length from the pose processor.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { FIRST_WAIT_TIME } from '../analysis/createPoseProcessor';
import { CIRCLE_BOUNDS_RECT, RING } from '../analysis/geometry';

export function InitialCountdownTimer({ visible }: { visible: boolean }) {
  // The wait is in milliseconds: 3000 would start the count at 3.
  const [count, setCount] = useState(FIRST_WAIT_TIME / 1000);
  useEffect(() => {
    if (!visible) return;
    // The updater form is needed because this closure lives through many ticks and would otherwise
    // subtract from the same old count.
    const timer = setInterval(() => setCount((before) => before - 1), 1000);
    return () => clearInterval(timer);
  }, [visible]);

  if (!visible || count <= 0) return null;
  return (
    <View pointerEvents="none" style={styles.box}>
      <View role="timer" style={styles.disc}>
        <Typography semiBold size={72} style={styles.count}>
          {count}
        </Typography>
      </View>
    </View>
  );
}

const centre = CIRCLE_BOUNDS_RECT.getCenter();

/**
 * Subtracting 125 centres the box as long as RING is 250 wide and high.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    left: centre.x - 125,
    top: centre.y - 125,
    width: RING.width,
    height: RING.height,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    width: 80,
    height: 80,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  count: { color: '#29b765', lineHeight: 80 },
});
