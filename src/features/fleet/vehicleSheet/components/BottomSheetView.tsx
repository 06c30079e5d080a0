import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useMapOverlays } from '@/features/maps/baseMap/hooks/useMapOverlays';
import { useSheetHeight } from '@/features/shared/bottomSheet/hooks/useSheetHeight';
import { useVehicleAddress } from '../hooks/useVehicleAddress';
import { useVehicleDataRefresh } from '../hooks/useVehicleDataRefresh';
import { CardStack } from './CardStack';
import { VehicleBottomSheet } from './VehicleBottomSheet';

/** The sheet over a vehicle's tabs. What it fetches is fetched here, outside the part that is built anew. */
export function BottomSheetView({ isOTVSelected = false }: { isOTVSelected?: boolean }) {
  const sheet = useSheetHeight();
  const isFocused = useIsFocused();
  const { hasOverlay } = useMapOverlays();
  useVehicleAddress();
  useVehicleDataRefresh();

  // This also brings back a sheet that one of the map's overlays had closed, but not while that waits under a modal.
  const collapse = useEffectEvent(() => sheet?.collapseBottomSheet());
  useEffect(() => {
    if (!isFocused && !hasOverlay) collapse();
  }, [isFocused, hasOverlay]);

  // Behind another screen it was lowered unseen, and a browser doesn't scroll what isn't drawn.
  const showFirstCard = useEffectEvent(() => sheet?.scrollRef.current?.scrollTo({ y: 0, animated: false }));
  useEffect(() => {
    if (isFocused) showFirstCard();
  }, [isFocused]);

  if (sheet?.isHidden) return null;
  return <VehicleBottomSheet renderContent={() => <CardStack isOTVSelected={isOTVSelected} />} />;
}
