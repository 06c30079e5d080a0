/*
 * Moves the map so that the vehicles found by the last search fit into view.
 */
import { useMapLayout } from '@/features/maps/baseMap/components/MapLayoutProvider';
import { getRegionOfMarkers } from '../getRegionOfMarkers';
import { useNearbyVehicles } from './useNearbyVehicles';

export function useZoomToNearbyVehicles() {
  const { mapRef } = useMapLayout();
  const { nearbyVehicles } = useNearbyVehicles();
  return {
    /** Tells whether there was any to show. */
    zoomToNearbyVehicles(): boolean {
      // Undefined when there is nothing to frame: the map then stays put, and NearbyVehicles
      // doesn't mark the region as changed.
      const region = getRegionOfMarkers(nearbyVehicles);
      if (region) mapRef.current?.animateToRegion(region);
      return region !== undefined;
    },
  };
}
