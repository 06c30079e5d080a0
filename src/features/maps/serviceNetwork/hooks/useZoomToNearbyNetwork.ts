import { useMapLayout } from '@/features/maps/baseMap/components/MapLayoutProvider';
import { useChangeRegion } from '@/features/maps/baseMap/hooks/useChangeRegion';
import { getRegionOfMarkers } from '@/features/maps/nearby/getRegionOfMarkers';
import { useNearbyNetworkState } from './useNearbyNetworkState';

export function useZoomToNearbyNetwork() {
  const { mapRef } = useMapLayout();
  const { setRegionChanged } = useChangeRegion();
  const { nearbyServiceAccounts } = useNearbyNetworkState();
  return {
    zoomToNearbyNetwork() {
      const region = getRegionOfMarkers(nearbyServiceAccounts);
      if (!region) return;
      mapRef.current?.animateToRegion(region);
      setRegionChanged(true);
    },
  };
}
