import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { isE2eTestRun } from '@/core/env/variants';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const DURATION = 1600;

/** Each sign in a box of 100: a tick, a cross, and the hands of a clock, which go round. */
const SIGNS = {
  success: { color: 'good', path: 'M35 51l11 11 20-23', turn: '0deg' },
  failed: { color: 'ortexRed', path: 'M38 38l24 24m0-24L38 62', turn: '0deg' },
  pending: { color: 'major', path: 'M50 31v19l12 8', turn: '360deg' },
} as const;

interface Props {
  status: keyof typeof SIGNS;
  size: number;
  /** Else it plays once and stays on its last picture. */
  loop?: boolean;
}

/** How something has ended, or that it hasn't yet: a disc springs up, and its sign follows. */
export function StatusAnimation({ status, size, loop = false }: Props) {
  const { colors } = useAppTheme();
  const [entrance] = useState(() => new Animated.Value(0));
  const [cycle] = useState(() => new Animated.Value(0));
  const { path, turn } = SIGNS[status];
  const color = colors[SIGNS[status].color];

  useEffect(() => {
    const timing = { toValue: 1, useNativeDriver: true, isInteraction: false };
    const round = Animated.timing(cycle, {
      ...timing,
      duration: DURATION,
      easing: Easing.inOut(Easing.quad),
    });
    const animation = Animated.parallel([
      Animated.timing(entrance, { ...timing, duration: DURATION / 2, easing: Easing.out(Easing.back(1.5)) }),
      loop && !isE2eTestRun ? Animated.loop(round) : round,
    ]);
    animation.start();
    return () => animation.stop();
  }, [entrance, cycle, loop]);

  const inCycle = (outputRange: number[]) => cycle.interpolate({ inputRange: [0, 1], outputRange });
  const rotate = cycle.interpolate({ inputRange: [0, 1], outputRange: ['0deg', turn] });

  return (
    <View role="img" aria-label={status} style={{ width: size, height: size }}>
      <Layer style={{ opacity: inCycle([0.4, 0]), transform: [{ scale: inCycle([0.6, 1]) }] }}>
        <Circle cx={50} cy={50} r={50} fill={color} />
      </Layer>
      <Layer style={{ transform: [{ scale: entrance }] }}>
        <Circle cx={50} cy={50} r={33} fill={color} />
      </Layer>
      <Layer style={{ opacity: entrance, transform: [{ scale: entrance }, { rotate }] }}>
        <Path
          d={path}
          fill="none"
          stroke={colors.white}
          strokeWidth={6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Layer>
    </View>
  );
}

function Layer({
  style,
  children,
}: {
  style: ComponentProps<typeof Animated.View>['style'];
  children: ReactNode;
}) {
  return (
    <Animated.View style={[StyleSheet.absoluteFill, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 100 100">
        {children}
      </Svg>
    </Animated.View>
  );
}
