import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useVehiclePosition } from '@/features/maps/baseMap/hooks/useVehiclePosition';
import { getNearbyGeofencesToVehicles } from '@/features/maps/geofences/state/nearbyGeofences';

/** Asks at each new position of the vehicle in focus which hub it is in or near. */
export function useUpdateNearestGeofence(): void {
  const dispatch = useDispatch();
  const vehicleId = useCurrentVehicleId();
  const { latitude, longitude } = useVehiclePosition(vehicleId) ?? {};
  useEffect(() => {
    if (!vehicleId || !latitude || !longitude) return;
    dispatch(getNearbyGeofencesToVehicles({ vehicleIds: [vehicleId], append: true, lastloc: true }));
  }, [dispatch, vehicleId, latitude, longitude]);
}

/** A component of its own, so that live positions don't redraw the page. */
export function NearestGeofenceUpdater() {
  useUpdateNearestGeofence();
  return null;
}
