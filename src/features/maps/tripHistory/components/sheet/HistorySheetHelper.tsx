import type BottomSheet from '@gorhom/bottom-sheet';
import type { BottomSheetFlatListMethods } from '@gorhom/bottom-sheet';
import { createContext, type ReactNode, type RefObject, use, useRef } from 'react';

/** Empty until the sheet has mounted. */
interface HistorySheetRefs {
  historySheetRef?: RefObject<BottomSheet | null>;
  historySheetScrollRef?: RefObject<BottomSheetFlatListMethods | null>;
}

const HistorySheetContext = createContext<HistorySheetRefs>({});

/** Lets what stands in the history sheet lower and scroll it. */
export function HistorySheetHelper({ children }: { children: ReactNode }) {
  const historySheetRef = useRef<BottomSheet>(null);
  const historySheetScrollRef = useRef<BottomSheetFlatListMethods>(null);
  return (
    <HistorySheetContext value={{ historySheetRef, historySheetScrollRef }}>{children}</HistorySheetContext>
  );
}

export const useHistorySheetContext = () => use(HistorySheetContext);

/** Gives what clears the view of the map and leaves the controls in sight. */
export function useLowerHistorySheet(): () => void {
  const { historySheetRef, historySheetScrollRef } = useHistorySheetContext();
  return () => {
    historySheetRef?.current?.snapToIndex(0);
    historySheetScrollRef?.current?.scrollToOffset({ offset: 0, animated: false });
  };
}
