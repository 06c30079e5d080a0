import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import Svg, { Circle, G } from 'react-native-svg';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { AxisLabel } from './AxisLabel';
import { getXTicks, makeScale, type Range, type XAxis } from './axis';
import { ChartTooltip, type MarkerLook } from './ChartTooltip';
import { findPoint } from './findPoint';
import { GROWTH } from './growth';
import { Shapes, type ShapesProps } from './Shapes';
import { useZoom } from './useZoom';

interface PlotProps extends Omit<ShapesProps, 'width'> {
  xAxis: XAxis;
  canZoom: boolean;
  scaleX: number;
  /** Without it a tap shows nothing. */
  marker?: MarkerLook;
}

/** A gesture that is switched off hands pinches back to a browser, which would enlarge the page. Phones ignore this. */
const KEEP_PINCHES = { touchAction: 'pan-y' };

const LABEL_WIDTH = 72;
/** Over and under the plot, for dots that stand on its edge. */
const ROOM = 7;

/** What fingers move: they stretch the shapes as they stand, and only the labels under them are drawn anew. */
export function Plot({ xAxis, canZoom, scaleX, marker, ...shapes }: PlotProps) {
  const { series, xRange, toY, height } = shapes;
  const { colors } = useAppTheme();
  const [width, setWidth] = useState(0);
  const { part, tapped, gesture } = useZoom(width, canZoom, scaleX);

  const toValue = makeScale([0, 1], xRange);
  const shown: Range = [toValue(part[0]), toValue(part[1])];
  const toX = makeScale(shown, [0, width]);
  const stretch = 1 / (part[1] - part[0]);
  const hasPoints = width > 0 && series.some(({ points }) => points.length);
  const ticks = hasPoints ? getXTicks(xAxis, shown, width / LABEL_WIDTH) : [];
  const labelWidth = Math.min(LABEL_WIDTH, width / ticks.length);
  const found = marker && tapped && findPoint(series, tapped, toX, toY);

  return (
    <View style={styles.plot} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Animated.View style={[styles.shapes, GROWTH]}>
        <Svg width={width} height={height + 2 * ROOM}>
          <G transform={[stretch, 0, 0, 1, -part[0] * stretch * width, ROOM]}>
            <Shapes {...shapes} width={width} />
          </G>
          {found && (
            <Circle cx={found.x} cy={found.y + ROOM} r={7} fill="none" stroke={colors.text} strokeWidth={2} />
          )}
        </Svg>
      </Animated.View>
      {ticks.map(({ value, label }) => (
        <View
          key={value}
          style={[
            styles.label,
            { width: labelWidth, transform: [{ translateX: toX(value) - labelWidth / 2 }] },
          ]}
        >
          <AxisLabel>{label}</AxisLabel>
        </View>
      ))}
      {found && <ChartTooltip {...found} {...marker} width={width} height={height} />}
      {/* Over the rest and not around it: each drawing of a detector sets its gestures up again. */}
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <View testID="chart-plot" collapsable={false} style={styles.touches} />
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  plot: { flex: 1 },
  touches: { ...StyleSheet.absoluteFill, ...KEEP_PINCHES },
  // Android takes stretched shapes for larger than the plot: they must not catch touches beside it.
  shapes: { marginVertical: -ROOM, overflow: 'hidden', pointerEvents: 'none' },
  // Clear of the lowest label beside the plot, of which half hangs down.
  label: { position: 'absolute', top: '100%', marginTop: 4, alignItems: 'center' },
});
