import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { getNearbyGeofencesToVehicles } from '@/features/geofences/state/nearbyGeofences';
import { useVehiclePosition } from '@/features/map/hooks/useVehiclePosition';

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
