import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GeofenceObject } from '@/features/data/geofenceList/types';
import { failed, IDLE, started, succeeded } from './requestState';

/** Serves changes of a geofence too. */
export const createGeofenceSlice = createSlice({
  name: 'createGeofence',
  initialState: IDLE,
  reducers: {
    createGeofence: (_state, _action: PayloadAction<GeofenceObject>) => started(),
    createGeofenceSuccess: succeeded,
    createGeofenceFailed: failed,
    resetCreateGeofence: () => IDLE,
  },
});

export const { createGeofence, createGeofenceSuccess, createGeofenceFailed, resetCreateGeofence } =
  createGeofenceSlice.actions;
