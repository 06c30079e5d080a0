import { getRegionForCoordinates } from '@/core/geo/getRegionForCoordinates';
import { widenRegion } from '@/core/geo/regions';
import { getUserCurrentLocation } from '@/features/location/position';
import { getCurrentPosition } from '@/features/map/getCurrentPosition';
import { useChangeRegion } from '@/features/map/hooks/useChangeRegion';
import { useMapOverlays } from '@/features/map/hooks/useMapOverlays';
import { MapAction } from '@/ui/map/MapAction';
import { useMapLayout } from '../MapLayoutProvider';

/** Shows the phone and the vehicle together. */
export function FitUserLocationButton() {
  const { mapRef } = useMapLayout();
  const { setRegionChanged } = useChangeRegion();
  const { isHistory, isNearbyVehicles } = useMapOverlays();
  if (isHistory || isNearbyVehicles) return null;

  const fitBoth = async () => {
    const phone = await getUserCurrentLocation().catch(() => undefined);
    const vehicle = getCurrentPosition();
    const region = phone && vehicle && getRegionForCoordinates([phone, vehicle]);
    if (!region) return;
    setRegionChanged(true);
    mapRef.current?.animateToRegion(widenRegion(region, 1.5));
  };
  return (
    <MapAction
      icon="fit-to-page-outline"
      accessibilityLabel="Show me and the vehicle"
      position={{ top: 60, right: 7 }}
      onPress={fitBoth}
    />
  );
}
