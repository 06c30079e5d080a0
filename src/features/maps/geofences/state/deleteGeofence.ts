import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { failed, IDLE, type RequestState, STARTED, succeeded } from '@/core/store/requestState';

export const deleteGeofenceSlice = createSlice({
  name: 'deleteGeofence',
  initialState: (): RequestState => IDLE,
  reducers: {
    deleteGeofence: (_state, _action: PayloadAction<{ geofenceId: string }>) => STARTED,
    deleteGeofenceSuccess: (_state, { payload }: PayloadAction<unknown>) => succeeded(payload),
    deleteGeofenceFailed: (_state, { payload }: PayloadAction<unknown>) => failed(payload),
    resetDeleteGeofence: () => IDLE,
  },
});

export const { deleteGeofence, deleteGeofenceSuccess, deleteGeofenceFailed, resetDeleteGeofence } =
  deleteGeofenceSlice.actions;
