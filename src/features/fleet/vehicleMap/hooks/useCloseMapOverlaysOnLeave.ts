import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useShownDrawerRoute } from '@/core/navigation/shownDrawerRoute';
import {
  setCurrentGeofenceIndex,
  setMapHistoryVisible,
  setMultimodesVisible,
  setNearbyHubsToVehicle,
  setNearbyHubsVisible,
  setRegionChanged,
} from '@/features/data/mapState/state/map';
import {
  toggleNearbyVehiclesModalVisible,
  toggleNearbyVehiclesVisible,
} from '@/features/data/vehicle/state/actions/nearby';
import { setNearbyNetworkVisible } from '@/features/maps/serviceNetwork/state/rudvalenNetwork';

const closeAll = () => [
  setMapHistoryVisible(false),
  setMultimodesVisible(false),
  setNearbyHubsVisible(false),
  setCurrentGeofenceIndex(null),
  setNearbyHubsToVehicle(null),
  toggleNearbyVehiclesVisible(false),
  toggleNearbyVehiclesModalVisible(false),
  setNearbyNetworkVisible(false),
  // The overlays stop the map from following the vehicle; if the same one is opened next, it must follow again.
  setRegionChanged(false),
];

/**
 * For a route of the drawer: closes what lies over the map when another route is shown, or when another account takes
 * the screen away. A modal or the panel don't count.
 */
export function useCloseMapOverlaysOnLeave(): void {
  const dispatch = useDispatch();
  const isShown = useShownDrawerRoute() === useRoute().name;
  useEffect(() => {
    if (!isShown) return;
    return () => {
      for (const action of closeAll()) dispatch(action);
    };
  }, [isShown, dispatch]);
}
