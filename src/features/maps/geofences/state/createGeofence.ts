import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { failed, IDLE, type RequestState, STARTED, succeeded } from '@/core/store/requestState';
import type { GeofenceObject } from '@/features/data/geofenceList/types';

/** Serves changes of a geofence too. */
export const createGeofenceSlice = createSlice({
  name: 'createGeofence',
  initialState: (): RequestState => IDLE,
  reducers: {
    createGeofence: (_state, _action: PayloadAction<GeofenceObject>) => STARTED,
    createGeofenceSuccess: (_state, { payload }: PayloadAction<unknown>) => succeeded(payload),
    createGeofenceFailed: (_state, { payload }: PayloadAction<unknown>) => failed(payload),
    resetCreateGeofence: () => IDLE,
  },
});

export const { createGeofence, createGeofenceSuccess, createGeofenceFailed, resetCreateGeofence } =
  createGeofenceSlice.actions;
