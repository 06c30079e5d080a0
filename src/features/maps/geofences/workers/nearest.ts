import { every } from '@/core/store/workers';
import {
  getNearByGeofenceDistance,
  getNearByGeofenceDistanceAppend,
  getNearestGeofencesError,
} from '@/features/data/geofenceList/state/geofence';
import { getNearestGeofenceDistanceAPI } from '../api/nearestGeofences';
import {
  getNearbyGeofencesToVehicles,
  getNearbyGeofencesToVehiclesFailed,
  getNearbyGeofencesToVehiclesSuccess,
} from '../state/nearbyGeofences';

export const nearestWorkers = [
  every(getNearByGeofenceDistance, async ({ options }, { dispatch }) => {
    try {
      dispatch(getNearByGeofenceDistanceAppend((await getNearestGeofenceDistanceAPI(options)).result));
    } catch (failure) {
      dispatch(getNearestGeofencesError(failure));
    }
  }),

  every(getNearbyGeofencesToVehicles, async ({ payload: { vehicleIds, ...options } }, { dispatch }) => {
    try {
      const { result } = await getNearestGeofenceDistanceAPI({ ...options, vids: vehicleIds });
      dispatch(getNearbyGeofencesToVehiclesSuccess({ result }));
    } catch (failure) {
      dispatch(getNearbyGeofencesToVehiclesFailed(failure));
    }
  }),
];
