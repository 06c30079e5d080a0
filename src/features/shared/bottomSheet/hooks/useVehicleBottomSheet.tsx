import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { sheetHeights } from '../sheetHeights';
import { useSheetHeight } from './useSheetHeight';

function SheetSpacer() {
  return <View style={{ width: '100%', height: useSheetHeight()?.bottomSheetHeight }} />;
}

/** For every tab but the map: lowers the sheet when the tab comes to the front, and gives a spacer for its end. */
export function useVehicleBottomSheet() {
  const sheet = useSheetHeight();
  const isFocused = useIsFocused();

  const lower = useEffectEvent(() => {
    // An overlay of the map closes the sheet and leaves its resting height as it was.
    if (sheet?.isHidden || sheet?.bottomSheetHeight !== sheetHeights.small)
      sheet?.setBottomSheetHeight('small');
  });
  useEffect(() => {
    if (isFocused) lower();
  }, [isFocused]);

  return SheetSpacer;
}
