import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import type { Region } from '@/platform/map/types';
import { setGeofenceRegion } from '../state/map';

export function useGeofenceRegion() {
  const dispatch = useDispatch();
  const geofenceRegion = useStateAtPath('map.geofenceRegion') ?? null;
  return { geofenceRegion, setGeofenceRegion: (region: Region) => void dispatch(setGeofenceRegion(region)) };
}
