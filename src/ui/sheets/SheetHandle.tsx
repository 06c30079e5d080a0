import { BottomSheetHandle, useBottomSheet } from '@gorhom/bottom-sheet';
import { type ComponentProps, useEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { onFocusBelowEdge } from '@/platform/desktop';

/** Pixels beyond which a press is a drag. */
const TAP_SLOP = 8;

/** The handle of a sheet with two heights. Dragging moves the sheet; a tap takes it to the other height. */
export function SheetHandle(props: ComponentProps<typeof BottomSheetHandle>) {
  const { animatedIndex, expand, collapse } = useBottomSheet();
  const handle = useRef<ViewInstance>(null);
  useEffect(() => onFocusBelowEdge(handle.current, () => expand()), [expand]);
  const tap = Gesture.Tap()
    .maxDistance(TAP_SLOP)
    .runOnJS(true)
    .onStart(() => (animatedIndex.get() < 0.5 ? expand() : collapse()));
  return (
    <GestureDetector gesture={tap}>
      <View ref={handle} collapsable={false}>
        <BottomSheetHandle {...props} />
      </View>
    </GestureDetector>
  );
}
