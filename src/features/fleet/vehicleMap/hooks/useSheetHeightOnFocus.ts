import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useMapOverlays } from '@/features/maps/baseMap/hooks/useMapOverlays';
import { useSheetHeight } from '@/features/shared/bottomSheet/hooks/useSheetHeight';
import { sheetHeights } from '@/features/shared/bottomSheet/sheetHeights';

/** When the map comes to the front, the vehicle's sheet rises, or makes room for an overlay. */
export function useSheetHeightOnFocus(): void {
  const sheet = useSheetHeight();
  const { hasOverlay } = useMapOverlays();
  const isFocused = useIsFocused();

  const arrange = useEffectEvent(() => {
    if (hasOverlay) sheet?.setBottomSheetHeight('hidden');
    else if (sheet?.bottomSheetHeight !== sheetHeights.large) sheet?.setBottomSheetHeight('large');
  });
  useEffect(() => {
    if (isFocused) arrange();
  }, [isFocused]);
}
