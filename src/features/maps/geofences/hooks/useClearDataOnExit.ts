import { useDispatch } from 'react-redux';
import { useBeforeRemove } from '@/core/navigation/useBeforeRemove';
import { resetNewGeofenceState } from '../state/newGeofence';

export function useClearDataOnExit(): void {
  const dispatch = useDispatch();
  useBeforeRemove(() => dispatch(resetNewGeofenceState()));
}
