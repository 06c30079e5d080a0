import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { useCountdown } from '@/core/shared/useCountdown';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const SECONDS = 30;
const SIZE = 180;
const STROKE = 8;
const RADIUS = (SIZE - STROKE) / 2;
const LENGTH = 2 * Math.PI * RADIUS;
const RING = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, fill: 'none', strokeWidth: STROKE };

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** Runs for about as long as the job is polled, but isn't tied to it. */
export function CountdownTimer() {
  const { colors } = useAppTheme();
  const { secondsLeft } = useCountdown(SECONDS);
  const spent = useSharedValue(0);
  const shrinking = useAnimatedProps(() => ({ strokeDashoffset: spent.get() * LENGTH }));
  useEffect(() => {
    spent.set(withTiming(1, { duration: SECONDS * 1000, easing: Easing.linear }));
  }, [spent]);

  return (
    <View role="timer" style={styles.box}>
      <View style={styles.fromTop}>
        <Svg width={SIZE} height={SIZE}>
          <Circle {...RING} stroke={colors.good} />
          <AnimatedCircle
            {...RING}
            stroke="#cbf3dc"
            strokeLinecap="square"
            strokeDasharray={LENGTH}
            animatedProps={shrinking}
          />
        </Svg>
      </View>
      <Typography semiBold size={25} color="good">{`${secondsLeft} sec`}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  fromTop: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
