/*
 * Holds the two steps of the vehicle search as separate flags in the store: the range dialog, and
 * the sheet with its markers. NearbyVehicles turns the first off and the second on when an answer
 * arrives.
 */
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import {
  toggleNearbyVehiclesModalVisible,
  toggleNearbyVehiclesVisible,
} from '@/features/data/vehicle/state/actions/nearby';

export function useNearbyVehiclesVisibility() {
  const dispatch = useDispatch();
  // Created anew at each render, so an effect that lists a setter as a dependency would run every
  // time.
  const setters = {
    setNearbyVehiclesVisible: (isVisible: boolean) => void dispatch(toggleNearbyVehiclesVisible(isVisible)),
    setNearbyVehiclesModalVisible: (isVisible: boolean) =>
      void dispatch(toggleNearbyVehiclesModalVisible(isVisible)),
  };
  const nearbyVehiclesVisible = useStateAtPath('vehicle.nearbyVehiclesVisible') ?? false;
  const nearbyVehiclesModalVisible = useStateAtPath('vehicle.nearbyVehiclesModalVisible') ?? false;
  return { nearbyVehiclesVisible, nearbyVehiclesModalVisible, ...setters };
}
