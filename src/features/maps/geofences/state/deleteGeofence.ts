import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { failed, IDLE, started, succeeded } from './requestState';

export const deleteGeofenceSlice = createSlice({
  name: 'deleteGeofence',
  initialState: IDLE,
  reducers: {
    deleteGeofence: (_state, _action: PayloadAction<{ geofenceId: string }>) => started(),
    deleteGeofenceSuccess: succeeded,
    deleteGeofenceFailed: failed,
    resetDeleteGeofence: () => IDLE,
  },
});

export const { deleteGeofence, deleteGeofenceSuccess, deleteGeofenceFailed, resetDeleteGeofence } =
  deleteGeofenceSlice.actions;
