import { useStateAtPath } from '@/core/store/useStateAtPath';

/** What has taken over the vehicle's map from its live view. */
export function useMapOverlays() {
  const isHistory = useStateAtPath('map.mapHistoryVisible') ?? false;
  const isNearbyHubs = useStateAtPath('map.nearbyHubsVisible') ?? false;
  const isNearbyVehicles = useStateAtPath('vehicle.nearbyVehiclesVisible') ?? false;
  return {
    isHistory,
    isNearbyHubs,
    isNearbyVehicles,
    hasOverlay: isHistory || isNearbyHubs || isNearbyVehicles,
  };
}
