import { useSelector } from 'react-redux';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import { getGeofenceIds, getHashedGeofences } from '../state/selectors';

/** The account's geofences in the order of the back end; none while they load. */
export function useGeofences(): GeofenceRecord[] {
  const ids = useSelector(getGeofenceIds);
  const records = useSelector(getHashedGeofences);
  return ids.flatMap((id) => records[id] ?? []);
}
