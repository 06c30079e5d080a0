import { useState } from 'react';
import {
  type PanGestureConfig,
  type PinchGestureConfig,
  type TapGestureConfig,
  useExclusiveGestures,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import type { Range } from './axis';
import { chartGesture } from './chartGesture';
import type { Position } from './findPoint';

const WHOLE: Range = [0, 1];
const SMALLEST = 1 / 200;
const DOUBLE_TAP_ZOOM = 4;
/** A finger that has moved further meant to drag. */
const TAP_DISTANCE = 8;

interface Movement {
  /** Above 1 shows less, and larger. */
  zoom?: number;
  /** What stays in its place: 0 is the left edge, 1 the right one. */
  around?: number;
  /** In widths of the chart; above 0 goes back to what lies on the left. */
  by?: number;
}

/** Moves the part that shows of a whole from 0 to 1, and never beyond its ends. */
export function movePart([from, to]: Range, { zoom = 1, around = 0, by = 0 }: Movement): Range {
  const length = Math.min(1, Math.max(SMALLEST, (to - from) / zoom));
  const start = from + around * (to - from - length) - by * length;
  const inside = Math.min(1 - length, Math.max(0, start));
  return [inside, inside + length];
}

interface View {
  part: Range;
  /** The next movement forgets it. */
  tapped?: Position;
}

/** The part of a chart that fingers have chosen, and where they tapped last. */
export function useZoom(width: number, canZoom: boolean, firstZoom: number) {
  const [{ part, tapped }, setView] = useState<View>(() => ({ part: movePart(WHOLE, { zoom: firstZoom }) }));
  const isWhole = part[1] - part[0] === 1;
  const move = (movement: Movement) => setView((view) => ({ part: movePart(view.part, movement) }));

  const tap = useTapGesture(
    chartGesture<TapGestureConfig>('pan-y', {
      maxDistance: TAP_DISTANCE,
      onActivate: ({ x, y }) => setView((view) => ({ part: view.part, tapped: { x, y } })),
    }),
  );
  const doubleTap = useTapGesture(
    chartGesture<TapGestureConfig>('pan-y', {
      enabled: canZoom,
      numberOfTaps: 2,
      maxDelay: 250,
      onActivate: ({ x }) =>
        isWhole ? move({ zoom: DOUBLE_TAP_ZOOM, around: x / width }) : setView({ part: WHOLE }),
    }),
  );
  const pinch = usePinchGesture(
    chartGesture<PinchGestureConfig>('pan-y', {
      enabled: canZoom,
      onUpdate: ({ scaleChange, focalX, numberOfPointers }) => {
        // When a finger lifts, the centre jumps to the other one.
        if (numberOfPointers > 1) move({ zoom: scaleChange, around: focalX / width });
      },
    }),
  );
  const pan = usePanGesture(
    chartGesture<PanGestureConfig>('pan-y', {
      // A whole chart has nowhere to go: the finger scrolls the page or pulls the drawer instead.
      enabled: !isWhole,
      averageTouches: true,
      activeOffsetX: [-8, 8],
      failOffsetY: [-12, 12],
      onUpdate: ({ changeX }) => move({ by: changeX / width }),
    }),
  );

  const gesture = useSimultaneousGestures(useExclusiveGestures(doubleTap, tap), pinch, pan);
  return { part, tapped, gesture };
}
