import { BottomSheetHandle, useBottomSheet } from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

/** Pixels beyond which a press is a drag. */
const TAP_SLOP = 8;

/** The handle of a sheet with two heights. Dragging moves the sheet; a tap takes it to the other height. */
export function SheetHandle(props: ComponentProps<typeof BottomSheetHandle>) {
  const { animatedIndex, expand, collapse } = useBottomSheet();
  const tap = Gesture.Tap()
    .maxDistance(TAP_SLOP)
    .runOnJS(true)
    .onStart(() => (animatedIndex.get() < 0.5 ? expand() : collapse()));
  return (
    <GestureDetector gesture={tap}>
      <View collapsable={false}>
        <BottomSheetHandle {...props} />
      </View>
    </GestureDetector>
  );
}
