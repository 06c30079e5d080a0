import { BottomSheetHandle, useBottomSheet, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { type ComponentProps, useEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useAnimatedReaction } from 'react-native-reanimated';
import { onFocusBelowEdge } from '@/platform/desktop';

/** Pixels beyond which a press is a drag. */
const TAP_SLOP = 8;

/**
 * A browser gives a page under another no height, which sends its sheets to the top of the screen. They would fly down again
 * when the page comes back, so the height from before is kept.
 */
function useHeightUnderPages() {
  const { animatedLayoutState } = useBottomSheetInternal();
  useAnimatedReaction(
    () => animatedLayoutState.get().rawContainerHeight,
    (height, previous) => {
      if (height !== 0 || !previous) return;
      animatedLayoutState.modify((layout) => {
        'worklet';
        layout.rawContainerHeight = previous;
        return layout;
      });
    },
  );
}

/** The handle of a sheet with two heights. Dragging moves the sheet; a tap takes it to the other height. */
export function SheetHandle(props: ComponentProps<typeof BottomSheetHandle>) {
  const { animatedIndex, expand, collapse } = useBottomSheet();
  const handle = useRef<ViewInstance>(null);
  useHeightUnderPages();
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
