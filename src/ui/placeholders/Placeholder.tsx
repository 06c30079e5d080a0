import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

const HALF_PULSE = 600;

interface PlaceholderProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Lets the grey shapes that stand in for loading content fade in and out, all by one animation. */
export function Placeholder({ children, style }: PlaceholderProps) {
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: HALF_PULSE,
        useNativeDriver: true,
        isInteraction: false,
      });
    const pulse = Animated.loop(Animated.sequence([fadeTo(0.5), fadeTo(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);

  return (
    <Animated.View testID="placeholder" aria-busy style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
}
