import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { isE2eTestRun } from '@/core/env/variants';

const HALF_BLINK = 500;

/** An opacity that fades in and out once a second, for as long as its component is mounted. */
export function useBlinkAnimation() {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isE2eTestRun) return opacity.setValue(1);
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: HALF_BLINK,
        useNativeDriver: true,
        isInteraction: false,
      });
    const blink = Animated.loop(Animated.sequence([fadeTo(1), fadeTo(0)]));
    blink.start();
    return () => blink.stop();
  }, [opacity]);
  return opacity;
}
