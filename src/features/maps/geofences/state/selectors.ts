import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/core/store/appState';
import { GEOFENCE_INIT_STATE } from '@/features/data/geofenceList/state/geofence';

export const getHashedGeofences = ({ geofence = GEOFENCE_INIT_STATE }: AppState) => geofence.hashedGeofence;
export const getGeofenceIds = ({ geofence = GEOFENCE_INIT_STATE }: AppState) => geofence.list;

/** Kept as a list: to make one of thousands takes a frame of the screen. */
export const getAllGeofences = createSelector(getHashedGeofences, (records) => Object.values(records));
