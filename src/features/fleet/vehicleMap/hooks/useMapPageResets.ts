import { useFocusEffect } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentVehicleId } from '@/core/store/selectors';
import {
  setLiveInfoWindow,
  setNearbyHubsVisible,
  setRegionChanged,
} from '@/features/data/mapState/state/map';

/** The page's flags outlive it in the store: what was open must not meet the next vehicle. */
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
