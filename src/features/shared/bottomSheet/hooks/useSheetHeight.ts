import type BottomSheet from '@gorhom/bottom-sheet';
import type { BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { createContext, type RefObject, use } from 'react';
import type { sheetHeights } from '../sheetHeights';

export interface SheetControls {
  /** The resting height, which a closed sheet keeps. */
  bottomSheetHeight: number;
  isHidden: boolean;
  setBottomSheetHeight: (name: keyof typeof sheetHeights) => void;
  collapseBottomSheet: () => void;
  sheetRef: RefObject<BottomSheet | null>;
  scrollRef: RefObject<BottomSheetScrollViewMethods | null>;
}

export const VehicleBottomSheetContext = createContext<SheetControls | undefined>(undefined);

/** The sheet that lies over a vehicle's tabs; nothing outside them. */
export const useSheetHeight = () => use(VehicleBottomSheetContext);
