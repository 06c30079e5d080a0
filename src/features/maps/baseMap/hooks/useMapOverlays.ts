/*
 * Gathers four flags from separate parts of the store into one answer. An unset flag counts as
 * false, and `hasOverlay` is true as soon as one of them is set.
 */
import { useStateAtPath } from '@/core/store/useStateAtPath';

/** What has taken over the vehicle's map from its live view. */
export function useMapOverlays() {
  const isHistory = useStateAtPath('map.mapHistoryVisible') ?? false;
  const isNearbyHubs = useStateAtPath('map.nearbyHubsVisible') ?? false;
  const isNearbyVehicles = useStateAtPath('vehicle.nearbyVehiclesVisible') ?? false;
  const isNearbyNetwork = useStateAtPath('rudvalenNetwork.visible') ?? false;
  return {
    isHistory,
    isNearbyHubs,
    isNearbyVehicles,
    isNearbyNetwork,
    hasOverlay: isHistory || isNearbyHubs || isNearbyVehicles || isNearbyNetwork,
  };
}
