import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { clampToRange, shareOfValue, valueAtShare } from './sliderValue';

interface SliderProps {
  value: number;
  min?: number;
  max: number;
  /** Without one it glides. It may change under the finger. */
  step?: number;
  /** Bottom to top in place of left to right; give it a height. */
  isUpright?: boolean;
  /** Of the thumb and of the track up to it. */
  color?: string;
  /** Of the track behind the thumb. */
  restColor?: string;
  /** Pixels across a level track. */
  trackBreadth?: number;
  /** In place of the dot; its middle stands on the value. */
  thumb?: ReactNode;
  accessibilityLabel: string;
  style?: StyleProp<ViewStyle>;
  onMove: (value: number) => void;
  /** Ends every touch, one that the system took away too. */
  onRelease?: (value: number) => void;
}

/** Across the track: room for a finger. */
const BREADTH = 36;
/** Before and behind the track: room for half a thumb. */
export const SLIDER_INSET = 12;
const TRACK = 4;
/** How many moves of a screen reader or an arrow key cross a track without steps. */
const SPOKEN_STEPS = 20;
const ARROWS: Record<string, 1 | -1> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

/** Shows the value that it is given and reports where a finger wants it. */
export function Slider({
  value,
  min = 0,
  max,
  step = 0,
  isUpright = false,
  color,
  restColor,
  trackBreadth = TRACK,
  thumb,
  accessibilityLabel,
  style,
  onMove,
  onRelease,
}: SliderProps) {
  const { colors } = useAppTheme();
  const [length, setLength] = useState(0);
  const range = { min, max, step };
  const tint = color ?? colors.primary;
  const filled = `${100 * shareOfValue(value, range)}%` as const;

  function valueAt({ x, y }: { x: number; y: number }) {
    const share = ((isUpright ? y : x) - SLIDER_INSET) / Math.max(1, length - 2 * SLIDER_INSET);
    return valueAtShare(isUpright ? 1 - share : share, range);
  }

  const pan = Gesture.Pan()
    .minDistance(0)
    .runOnJS(true)
    .onBegin((event) => onMove(valueAt(event)))
    .onUpdate((event) => onMove(valueAt(event)))
    .onFinalize((event) => onRelease?.(valueAt(event)));

  function nudge(direction: 1 | -1) {
    const next = clampToRange(value + direction * (step || (max - min) / SPOKEN_STEPS), range);
    onMove(next);
    onRelease?.(next);
  }

  const layout = isUpright ? upright : level;
  return (
    <GestureDetector gesture={pan}>
      <View
        accessible
        collapsable={false}
        role="slider"
        accessibilityLabel={accessibilityLabel}
        // Phones take whole numbers only.
        aria-valuemin={Math.round(min)}
        aria-valuemax={Math.round(max)}
        aria-valuenow={Math.round(value)}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => nudge(nativeEvent.actionName === 'increment' ? 1 : -1)}
        focusable
        onKeyDown={(event) => {
          const direction = ARROWS[event.nativeEvent.key];
          if (!direction) return;
          event.preventDefault();
          nudge(direction);
        }}
        onLayout={({ nativeEvent: { layout: size } }) => setLength(isUpright ? size.height : size.width)}
        style={[layout.area, style]}
      >
        <View
          style={[
            styles.track,
            layout.track,
            !isUpright && { height: trackBreadth },
            { backgroundColor: restColor ?? colors.border },
          ]}
        >
          <View
            style={[
              styles.track,
              layout.filled,
              isUpright ? { height: filled } : { width: filled },
              { backgroundColor: tint },
            ]}
          />
          <View style={[styles.seat, layout.seat, isUpright ? { bottom: filled } : { left: filled }]}>
            {thumb ?? <View style={[styles.dot, { backgroundColor: tint }]} />}
          </View>
        </View>
      </View>
    </GestureDetector>
  );
}

/** Larger than any thumb, which stands in its middle. */
const SEAT = 120;

const styles = StyleSheet.create({
  track: { borderRadius: TRACK / 2, pointerEvents: 'none' },
  seat: { position: 'absolute', width: SEAT, height: SEAT, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 16, height: 16, borderRadius: 8 },
});

const level = StyleSheet.create({
  area: { height: BREADTH, justifyContent: 'center', paddingHorizontal: SLIDER_INSET },
  track: { flexDirection: 'row' },
  filled: { height: '100%' },
  seat: { top: '50%', marginTop: -SEAT / 2, marginLeft: -SEAT / 2 },
});

const upright = StyleSheet.create({
  area: { width: BREADTH, alignItems: 'center', paddingVertical: SLIDER_INSET },
  track: { flex: 1, width: TRACK, justifyContent: 'flex-end' },
  filled: { width: TRACK },
  seat: { left: (TRACK - SEAT) / 2, marginBottom: -SEAT / 2 },
});
