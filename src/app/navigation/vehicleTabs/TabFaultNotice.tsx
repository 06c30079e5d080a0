import { useIsFocused } from '@react-navigation/native';
import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { useSheetHeight } from '@/features/shared/bottomSheet/hooks/useSheetHeight';
import { FaultNotice } from '@/ui/controls/FaultNotice';

/** Stands in for a tab that could not be drawn. The vehicle's sheet would lie over its button, and makes way. */
export function TabFaultNotice(props: ComponentProps<typeof FaultNotice>) {
  const sheet = useSheetHeight();
  const isFocused = useIsFocused();
  const hideSheet = useEffectEvent(() => sheet?.setBottomSheetHeight('hidden'));
  const showSheet = useEffectEvent(() => sheet?.collapseBottomSheet());
  useEffect(() => {
    if (!isFocused) return;
    hideSheet();
    return () => showSheet();
  }, [isFocused]);
  return <FaultNotice {...props} />;
}
