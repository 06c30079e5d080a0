import { NoAnswerError } from '@/core/http/envelope';
import { save } from '@/core/store/workers';
import { getGeofenceList } from '@/features/data/geofenceList/state/geofence';
import { createGeofenceAPI } from '../api/createGeofence';
import { deleteGeofenceAPI } from '../api/deleteGeofence';
import { updateGeofence } from '../api/updateGeofence';
import { getFailureText } from '../getFailureText';
import { createGeofence, createGeofenceFailed, createGeofenceSuccess } from '../state/createGeofence';
import { deleteGeofence, deleteGeofenceFailed, deleteGeofenceSuccess } from '../state/deleteGeofence';

/** Adds a geofence or changes one. */
export const saveGeofence = save(
  createGeofence,
  {
    failureText: ({ payload }, failure) => `${payload.name.trim()}: ${getFailureText(failure)}`,
    oneAtATime: true,
  },
  async ({ payload }, { dispatch }) => {
    try {
      const result = await (payload.update ? updateGeofence(payload) : createGeofenceAPI(payload));
      if (!result) throw new NoAnswerError();
      dispatch(createGeofenceSuccess(result));
    } catch (failure) {
      dispatch(createGeofenceFailed(failure));
      throw failure;
    }
    dispatch(getGeofenceList());
  },
);

export const removeGeofence = save(
  deleteGeofence,
  { failureText: 'Failed to delete geofence' },
  async ({ payload }, { dispatch }) => {
    try {
      dispatch(deleteGeofenceSuccess(await deleteGeofenceAPI(payload)));
    } catch (failure) {
      dispatch(deleteGeofenceFailed(failure));
      throw failure;
    }
    dispatch(getGeofenceList());
  },
);

export const changeWorkers = [saveGeofence, removeGeofence];
