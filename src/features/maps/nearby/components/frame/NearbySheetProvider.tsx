import type BottomSheet from '@gorhom/bottom-sheet';
import { createContext, type ReactNode, type RefObject, use, useRef } from 'react';

interface NearbySheetValue {
  /** Empty while no sheet is shown. */
  nearbySheetRef: RefObject<BottomSheet | null>;
}

const NearbySheetContext = createContext<NearbySheetValue | null>(null);

/** Lets a card lower the sheet that it stands in. */
export function NearbySheetProvider({ children }: { children: ReactNode }) {
  const nearbySheetRef = useRef<BottomSheet>(null);
  return <NearbySheetContext value={{ nearbySheetRef }}>{children}</NearbySheetContext>;
}

export function useNearbySheetContext(): NearbySheetValue {
  const value = use(NearbySheetContext);
  if (!value) throw new Error('A sheet of nearby places needs a NearbySheetProvider.');
  return value;
}
