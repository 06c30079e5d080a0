import { useDispatch } from 'react-redux';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setSelectedGeofence } from '@/features/data/mapState/state/map';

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
