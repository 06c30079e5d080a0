import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { isE2eTestRun } from '@/core/env/variants';

const HALF_PULSE = 600;
/** Most answers come sooner, and are drawn faster without an animation beside them. */
const STILL_FOR = 500;

interface PlaceholderProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Lets the grey shapes that stand in for loading content fade in and out, all by one animation. */
export function Placeholder({ children, style }: PlaceholderProps) {
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (isE2eTestRun) return;
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: HALF_PULSE,
        useNativeDriver: true,
        isInteraction: false,
      });
    const pulse = Animated.loop(Animated.sequence([fadeTo(0.5), fadeTo(1)]));
    const timer = setTimeout(() => pulse.start(), STILL_FOR);
    return () => {
      clearTimeout(timer);
      pulse.stop();
    };
  }, [opacity]);

  return (
    <Animated.View testID="placeholder" aria-busy style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
}
