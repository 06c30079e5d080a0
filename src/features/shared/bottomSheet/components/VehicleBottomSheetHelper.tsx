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
  // Not left to the sheet: a closed one comes back by itself once its page has lain behind another.
  const [isHidden, setHidden] = useState(false);

  const collapseBottomSheet = () => {
    setHidden(false);
    sheetRef.current?.snapToIndex(0);
  };
  const setBottomSheetHeight: SheetControls['setBottomSheetHeight'] = (name) => {
    if (name === 'hidden') return setHidden(true);
    collapseBottomSheet();
    setRestingHeight(sheetHeights[name]);
  };

  return (
    <VehicleBottomSheetContext
      value={{ bottomSheetHeight, isHidden, setBottomSheetHeight, collapseBottomSheet, sheetRef, scrollRef }}
    >
      {children}
    </VehicleBottomSheetContext>
  );
}
