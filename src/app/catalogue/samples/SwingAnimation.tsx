import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

/** Degrees: one cycle, then the same backwards. A repetition's own reversal doesn't turn a sequence round. */
const ANGLES = [30, 0, -30, 0, -30, 0, 30, 0];
const STEP = { duration: 500, easing: Easing.linear };
const ENDLESS = -1;
/** How far above the arrow's centre it hangs. */
const STRING_LENGTH = 100;

const ARROW = 'M0 2L30 1L24 11Q119.5 79 215 11L209 1L239 2L225 28L219 18Q119.5 87 20 18L14 28Z';

/** A double-headed arrow that swings like a pendulum. */
export function SwingAnimation({ arrowColor = 'white' }: { arrowColor?: string }) {
  const angle = useSharedValue(0);
  useEffect(() => {
    angle.set(withRepeat(withSequence(...ANGLES.map((target) => withTiming(target, STEP))), ENDLESS));
  }, [angle]);
  const swing = useAnimatedStyle(() => ({
    transform: [
      { translateY: -STRING_LENGTH },
      { rotate: `${angle.get()}deg` },
      { translateY: STRING_LENGTH },
    ],
  }));

  return (
    <Animated.View testID="swing" style={swing}>
      <Svg width={200} height={50} viewBox="0 0 239 53" fill="none">
        <Path d={ARROW} fill={arrowColor} />
      </Svg>
    </Animated.View>
  );
}
