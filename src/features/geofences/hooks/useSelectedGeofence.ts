import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useBackHandler } from '@/features/map/hooks/useBackHandler';
import { setSelectedGeofence } from '@/features/map/state/map';

/** The id of the geofence that the fleet map shows. While there is one, the phone's back key lets go of it. */
export function useSelectedGeofence(handleAnimation?: () => void) {
  const dispatch = useDispatch();
  const selectedGeofence = useStateAtPath('map.selectedGeofence') ?? null;
  const select = (id: string | null) => void dispatch(setSelectedGeofence(id));
  useBackHandler(() => {
    handleAnimation?.();
    select(null);
  }, selectedGeofence !== null);
  return { selectedGeofence, setSelectedGeofence: select };
}
