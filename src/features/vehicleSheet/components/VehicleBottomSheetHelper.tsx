/*
 * Holds the refs to one bottom sheet and its scroll view together with the resting height, and
 * hands them through a context to everything below. The refs stay null until a descendant attaches
 * them; before that a move leaves the sheet alone, though a new resting height is still stored.
 */
import type BottomSheet from '@gorhom/bottom-sheet';
import type { BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { type ReactNode, useRef, useState } from 'react';
import { type SheetControls, VehicleBottomSheetContext } from '../hooks/useSheetHeight';
import { sheetHeights } from '../sheetHeights';

/** Lets every tab of a vehicle, and the cards themselves, move its sheet. */
export function VehicleBottomSheetHelper({ children }: { children: ReactNode }) {
  const sheetRef = useRef<BottomSheet>(null);
  const scrollRef = useRef<BottomSheetScrollViewMethods>(null);
  const [bottomSheetHeight, setRestingHeight] = useState<number>(sheetHeights.large);

  const collapseBottomSheet = () => sheetRef.current?.snapToIndex(0);
  const setBottomSheetHeight: SheetControls['setBottomSheetHeight'] = (name) => {
    // Closing returns early and leaves bottomSheetHeight as it was, so the 0 of "hidden" doesn't
    // get into the state.
    if (name === 'hidden') return sheetRef.current?.close();
    collapseBottomSheet();
    setRestingHeight(sheetHeights[name]);
  };

  return (
    <VehicleBottomSheetContext
      value={{ bottomSheetHeight, setBottomSheetHeight, collapseBottomSheet, sheetRef, scrollRef }}
    >
      {children}
    </VehicleBottomSheetContext>
  );
}
