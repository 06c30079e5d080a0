import { NoAnswerError } from '@/core/http/envelope';
import { sendOnce } from '@/core/http/sendOnce';
import { save } from '@/core/store/workers';
import { getGeofenceList } from '@/features/data/geofenceList/state/geofence';
import type { GeofenceObject, GeofenceRecord } from '@/features/data/geofenceList/types';
import { createGeofenceAPI } from '../api/createGeofence';
import { deleteGeofenceAPI } from '../api/deleteGeofence';
import { isDeleted, isSaved } from '../api/isSaved';
import { updateGeofence } from '../api/updateGeofence';
import { getFailureText } from '../getFailureText';
import { createGeofence, createGeofenceFailed, createGeofenceSuccess } from '../state/createGeofence';
import { deleteGeofence, deleteGeofenceFailed, deleteGeofenceSuccess } from '../state/deleteGeofence';

const send = sendOnce(async (change: GeofenceObject) => {
  if (!(await (change.update ? updateGeofence(change) : createGeofenceAPI(change))))
    throw new NoAnswerError();
  return true;
}, isSaved);

const remove = sendOnce(async ({ id }: GeofenceRecord) => {
  await deleteGeofenceAPI({ geofenceId: id });
  return true;
}, isDeleted);

/** Adds a geofence or changes one. */
export const saveGeofence = save(
  createGeofence,
  {
    failureText: ({ payload }, failure) => `${payload.name.trim()}: ${getFailureText(failure)}`,
    oneAtATime: true,
  },
  async ({ payload }, { dispatch }) => {
    try {
      dispatch(createGeofenceSuccess(await send(payload)));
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
  async ({ payload: { geofenceId: id } }, { dispatch, getState }) => {
    const { tag } = getState().geofence?.hashedGeofence[id] ?? {};
    try {
      dispatch(deleteGeofenceSuccess(await remove({ id, tag })));
    } catch (failure) {
      dispatch(deleteGeofenceFailed(failure));
      throw failure;
    }
    dispatch(getGeofenceList());
  },
);

export const changeWorkers = [saveGeofence, removeGeofence];
