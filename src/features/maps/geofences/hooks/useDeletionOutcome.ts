import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getGeofenceList } from '@/features/data/geofenceList/state/geofence';
import { showSnackbar } from '@/ui/controls/snackbar';
import { resetDeleteGeofence } from '../state/deleteGeofence';

/** Tells how a deletion went, once for all cards; one that ended after the list was left, at the next visit. */
export function useDeletionOutcome(): void {
  const dispatch = useDispatch();
  const { loaded, error } = useStateAtPath('deleteGeofence') ?? {};
  useEffect(() => {
    if (!loaded && !error) return;
    if (loaded) showSnackbar('Geofence deleted successfully', { color: 'good' });
    else showSnackbar('Failed to delete geofence', { color: 'danger' });
    dispatch(resetDeleteGeofence());
    if (loaded) dispatch(getGeofenceList());
  }, [dispatch, loaded, error]);
}
