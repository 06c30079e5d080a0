import { createAction } from '@reduxjs/toolkit';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import type { NearestGeofenceOptions, NearestGeofences } from '@/features/data/geofenceList/types';

/** The hubs that vehicles are in or near. */
export interface NearbyGeofencesState {
  geofences: NearestGeofences | null;
  loading: boolean;
  loaded: boolean;
  error: unknown;
}

interface Request extends Omit<NearestGeofenceOptions, 'vids'> {
  vehicleIds: readonly string[];
  /** Without it the answers of all other vehicles are dropped. */
  append?: boolean;
}

export const getNearbyGeofencesToVehicles = createAction<Request>(
  'nearbyGeofences/getNearbyGeofencesToVehicles',
);
export const getNearbyGeofencesToVehiclesSuccess = createAction<{
  result?: NearestGeofences;
}>('nearbyGeofences/getNearbyGeofencesToVehiclesSuccess');
export const getNearbyGeofencesToVehiclesFailed = createAction<unknown>(
  'nearbyGeofences/getNearbyGeofencesToVehiclesFailed',
);

const initialSliceState: NearbyGeofencesState = {
  geofences: null,
  loading: false,
  loaded: false,
  error: null,
};

const on = casesOf<NearbyGeofencesState>();

export const nearbyGeofencesReducer = caseReducer(initialSliceState, [
  on(getNearbyGeofencesToVehicles, ({ geofences }, { payload: { append } }) => ({
    geofences: append ? geofences : null,
    loaded: false,
    loading: true,
    error: null,
  })),
  // A request without `append` drops the older answers as it is sent. Those that have come since then stay.
  on(getNearbyGeofencesToVehiclesSuccess, ({ geofences }, { payload: { result } }) => ({
    geofences: { ...geofences, ...result },
    loaded: true,
    loading: false,
    error: null,
  })),
  on(getNearbyGeofencesToVehiclesFailed, (_state, { payload }) => ({
    loaded: false,
    loading: false,
    error: payload,
  })),
]);
