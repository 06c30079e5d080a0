import { useEffect, useEffectEvent, useRef } from 'react';
import { useChangeRegion } from '@/features/maps/baseMap/hooks/useChangeRegion';
import { useNearbyVehicles } from '@/features/maps/nearby/hooks/useNearbyVehicles';
import { useNearbyVehiclesVisibility } from '@/features/maps/nearby/hooks/useNearbyVehiclesVisibility';
import { useZoomToNearbyVehicles } from '@/features/maps/nearby/hooks/useZoomToNearbyVehicles';
import { useSheetHeight } from '@/features/shared/bottomSheet/hooks/useSheetHeight';
import { NearbySheet } from '../frame/NearbySheet';
import { NearbySheetProvider } from '../frame/NearbySheetProvider';
import { NearbyVehiclesList } from './NearbyVehiclesList';
import { RangeDialog } from './RangeDialog';

function NearbyVehiclesBottomsheet() {
  const { nearbyVehiclesVisible } = useNearbyVehiclesVisibility();
  if (!nearbyVehiclesVisible) return null;
  return (
    <NearbySheet>
      <NearbyVehiclesList />
    </NearbySheet>
  );
}

/** Asks for a range, and shows the vehicles that were found within it. */
export function NearbyVehicles() {
  const vehicleSheet = useSheetHeight();
  const { setRegionChanged } = useChangeRegion();
  const { zoomToNearbyVehicles } = useZoomToNearbyVehicles();
  const { loading, loaded } = useNearbyVehicles();
  const { nearbyVehiclesModalVisible, setNearbyVehiclesVisible, setNearbyVehiclesModalVisible } =
    useNearbyVehiclesVisibility();

  const showAnswer = useEffectEvent(() => {
    // The dialog closes when the vehicle is left; its search may still end, and must then open no sheet.
    if (!nearbyVehiclesModalVisible) return;
    setNearbyVehiclesModalVisible(false);
    setNearbyVehiclesVisible(true);
    vehicleSheet?.setBottomSheetHeight('hidden');
    if (zoomToNearbyVehicles()) setRegionChanged(true);
  });
  // Only a search that ends now counts: the store still holds the last one, perhaps around another vehicle.
  const wasLoading = useRef(false);
  useEffect(() => {
    if (wasLoading.current && !loading && loaded) showAnswer();
    wasLoading.current = loading;
  }, [loading, loaded]);

  return (
    <NearbySheetProvider>
      <RangeDialog />
      <NearbyVehiclesBottomsheet />
    </NearbySheetProvider>
  );
}
