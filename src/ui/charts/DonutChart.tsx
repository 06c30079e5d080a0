import { cumsum } from 'd3-array';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, type TapGestureConfig, useTapGesture } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Typography } from '@/ui/text/Typography';
import { ChartTooltip } from './ChartTooltip';
import { chartGesture } from './chartGesture';
import { DonutRing, type RingSlice, SHIFT } from './DonutRing';
import type { Position } from './findPoint';
import { GROWTH } from './growth';

export interface Slice extends RingSlice {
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

/** Around the ring, where slices have labels. */
const LABEL_ROOM = 18;
const LABEL_WIDTH = 60;

/** A ring with labels around it, whose slices answer a tap. */
export function DonutChart({ slices, height = 200, gap = 2 }: DonutChartProps) {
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

  return (
    <View style={styles.area} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Animated.View style={[GROWTH, { width: height, height }]}>
        <DonutRing slices={shown} size={height} radius={outer} gap={gap} raised={found} />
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
