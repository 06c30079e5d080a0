import { failureAction, flatAction } from '@/core/store/flatAction';
import type { Coordinate } from '@/platform/map/types';
import type { NormalisedGeofences } from '../state/normalizeGeofences';
import type { GeofenceRecord, LocalNearestEntry, VehicleDistance } from '../types';

export const setCurrentGeofence = flatAction(
  'geofence/SET_CURRENT_GEOFENCE',
  (data: GeofenceRecord | null) => ({ data }),
);

export const getNearestGeofences = flatAction(
  'geofence/GET_NEAREST_GEOFENCES',
  (geofences?: NormalisedGeofences, vehicleId?: string) => ({ geofences, vehicleId }),
);
export const getNearestGeofencesSuccess = flatAction(
  'geofence/GET_NEAREST_GEOFENCES_SUCCESS',
  (geofences: Record<string, LocalNearestEntry>) => ({ geofences }),
);

export const calculateNearbyVehiclesDistance = flatAction(
  'geofence/CALCULATE_NEARBY_VEHICLES_DISTANCE',
  (geofenceData: { fence_center?: Coordinate; center?: Coordinate }) => ({ geofenceData }),
);
export const calculateNearbyVehiclesDistanceSuccess = flatAction(
  'geofence/CALCULATE_NEARBY_VEHICLES_DISTANCE_SUCCESS',
  (list: VehicleDistance[]) => ({ list }),
);
export const calculateNearbyVehiclesDistanceFailure = failureAction(
  'geofence/CALCULATE_NEARBY_VEHICLES_DISTANCE_FAILURE',
);
export const setNearbyVehiclesList = flatAction(
  'geofence/SET_NEARBY_VEHICLES_LIST',
  (key: string, value: unknown) => ({ key, value }),
);
