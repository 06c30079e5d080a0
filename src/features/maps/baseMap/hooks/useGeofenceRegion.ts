/*
 * Reads and stores the geofence map's region in the shared store; it is null until one has been
 * set.
 */
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setGeofenceRegion } from '@/features/data/mapState/state/map';
import type { Region } from '@/platform/map/types';

export function useGeofenceRegion() {
  const dispatch = useDispatch();
  const geofenceRegion = useStateAtPath('map.geofenceRegion') ?? null;
  return { geofenceRegion, setGeofenceRegion: (region: Region) => void dispatch(setGeofenceRegion(region)) };
}
