/*
 * Shares the list of nearby hubs and the picked index through the store, so that the sheet and the
 * floating card agree on one hub.
 */
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import type { NearbyHub } from '@/features/data/geofenceList/types';
import { setCurrentGeofenceIndex, setNearbyHubsToVehicle } from '@/features/data/mapState/state/map';

/** The nearby hubs as they were last listed, and the one that was picked. */
export function useCurrentGeofenceIndex() {
  const dispatch = useDispatch();
  const setters = {
    setCurrentGeofenceIndex: (index: number | null) => void dispatch(setCurrentGeofenceIndex(index)),
    setNearbyHubsToVehicle: (hubs: NearbyHub[] | null) => void dispatch(setNearbyHubsToVehicle(hubs)),
  };
  const currentGeofenceIndex = useStateAtPath('map.currentGeofenceIndex') ?? null;
  const nearbyHubsToVehicle = useStateAtPath('map.nearbyHubsToVehicle') ?? null;
  // Without a pick the index becomes -1, which no array holds, so the result is null. So is that
  // of an index past the end. Index 0 is a valid pick and passes the "??".
  const selectedHub = nearbyHubsToVehicle?.[currentGeofenceIndex ?? -1] ?? null;
  return { currentGeofenceIndex, nearbyHubsToVehicle, selectedHub, ...setters };
}
