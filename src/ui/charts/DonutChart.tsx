import { cumsum } from 'd3-array';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, type TapGestureConfig, useTapGesture } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { Typography } from '@/ui/text/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { ChartTooltip } from './ChartTooltip';
import { chartGesture } from './chartGesture';
import type { Position } from './findPoint';
import { GROWTH } from './growth';

export interface Slice {
  value: number;
  color: string;
  /** What a tap shows. */
  marker: string;
  /** Written outside the slice. */
  label?: string;
}

interface DonutChartProps {
  slices: Slice[];
  height?: number;
  /** Between two slices. */
  gap?: number;
}

/** How much of the radius the hole takes. */
const HOLE = 0.4;
/** How far a tapped slice stands out. */
const SHIFT = 5;
/** Around the ring, where slices have labels. */
const LABEL_ROOM = 18;
const LABEL_WIDTH = 60;

/** Clockwise from the top, each slice a dash on a thick circle. */
export function DonutChart({ slices, height = 200, gap = 2 }: DonutChartProps) {
  const { colors } = useAppTheme();
  const [width, setWidth] = useState(0);
  const [tapped, setTapped] = useState<Position>();
  const tap = useTapGesture(
    chartGesture<TapGestureConfig>('manipulation', {
      maxDistance: 8,
      onActivate: ({ x, y }) => setTapped({ x, y }),
    }),
  );

  const shown = slices.filter(({ value }) => value > 0);
  const ends = cumsum(shown, ({ value }) => value);
  const total = ends.at(-1) ?? 1;
  const outer = height / 2 - SHIFT - (shown.some(({ label }) => label) ? LABEL_ROOM : 0);
  const [right, down] = tapped ? [tapped.x - width / 2, tapped.y - height / 2] : [width, height];
  const turn = 0.5 - Math.atan2(right, down) / (2 * Math.PI);
  const found =
    Math.hypot(right, down) <= height / 2 ? shown[ends.findIndex((end) => turn < end / total)] : undefined;

  const ring = (radius: number) =>
    ({
      cx: height / 2,
      cy: height / 2,
      r: (radius + HOLE * outer) / 2,
      strokeWidth: radius - HOLE * outer,
      fill: 'none',
    }) as const;

  return (
    <View style={styles.area} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Animated.View style={GROWTH}>
        <Svg width={height} height={height}>
          {shown.length === 0 && <Circle {...ring(outer)} stroke={colors.border_color} />}
          {shown.map((slice, index) => {
            const circle = ring(slice === found ? outer + SHIFT : outer);
            const length = 2 * Math.PI * circle.r;
            const start = ((ends[index] ?? 0) - slice.value) / total;
            const dash = Math.max(0.5, (slice.value / total) * length - (shown.length > 1 ? gap : 0));
            return (
              <Circle
                key={start}
                {...circle}
                stroke={slice.color}
                strokeDasharray={[dash, length - dash]}
                // A circle begins at three o'clock.
                strokeDashoffset={(1.25 - start) * length}
              />
            );
          })}
        </Svg>
      </Animated.View>
      {shown.map(({ label, value }, index) => {
        const angle = (2 * Math.PI * ((ends[index] ?? 0) - value / 2)) / total;
        // A text is wider than high, so it needs more distance at the sides.
        const left = (width - LABEL_WIDTH) / 2 + (outer + 1.3 * LABEL_ROOM) * Math.sin(angle);
        const top = (height - LABEL_ROOM) / 2 - (outer + 0.8 * LABEL_ROOM) * Math.cos(angle);
        return label && width > 0 ? (
          <Typography key={angle} size={12} style={[styles.label, { left, top }]}>
            {label}
          </Typography>
        ) : null;
      })}
      {tapped && found && (
        <ChartTooltip
          {...tapped}
          text={found.marker}
          markerColor="black"
          textSize={16}
          {...{ width, height }}
        />
      )}
      <GestureDetector gesture={tap} touchAction="manipulation">
        <View testID="chart-donut" collapsable={false} style={StyleSheet.absoluteFill} />
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignSelf: 'stretch', alignItems: 'center' },
  label: { position: 'absolute', width: LABEL_WIDTH, lineHeight: LABEL_ROOM, textAlign: 'center' },
});
