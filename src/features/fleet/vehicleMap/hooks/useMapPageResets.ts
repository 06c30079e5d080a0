import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentVehicleId } from '@/core/store/selectors';
import {
  setLiveInfoWindow,
  setNearbyHubsVisible,
  setRegionChanged,
} from '@/features/data/mapState/state/map';

/** Closes what was open on the map page when the vehicle changes, since its flags stay in the store. */
export function useMapPageResets(): void {
  const dispatch = useDispatch();
  const vehicleId = useCurrentVehicleId();

  useEffect(() => {
    if (!vehicleId) return;
    dispatch(setRegionChanged(false));
    dispatch(setLiveInfoWindow(false));
    return () => void dispatch(setLiveInfoWindow(false));
  }, [dispatch, vehicleId]);

  useFocusEffect(() => () => void dispatch(setNearbyHubsVisible(false)));
}
