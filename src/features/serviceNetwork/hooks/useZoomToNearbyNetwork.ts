/*
 * Gives the map a way to move to the nearby service accounts. With no region for the markers
 * nothing happens; otherwise the map animates there and the region is marked as changed.
 */
import { useMapLayout } from '@/features/map/components/MapLayoutProvider';
import { useChangeRegion } from '@/features/map/hooks/useChangeRegion';
import { getRegionOfMarkers } from '@/features/nearby/getRegionOfMarkers';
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
