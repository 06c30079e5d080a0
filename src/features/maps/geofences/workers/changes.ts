import { getConfig } from '@/core/config/configStore';
import { NoAnswerError } from '@/core/http/envelope';
import { sendOnce } from '@/core/http/sendOnce';
import { save } from '@/core/store/workers';
import { getGeofenceList } from '@/features/data/geofenceList/state/geofence';
import type { GeofenceObject, GeofenceRecord } from '@/features/data/geofenceList/types';
import { createGeofenceAPI } from '../api/createGeofence';
import { deleteGeofenceAPI } from '../api/deleteGeofence';
import { findDeleted, findSaved } from '../api/findSaved';
import { updateGeofence } from '../api/updateGeofence';
import { getFailureText } from '../getFailureText';
import { createGeofence, createGeofenceFailed, createGeofenceSuccess } from '../state/createGeofence';
import { deleteGeofence, deleteGeofenceFailed, deleteGeofenceSuccess } from '../state/deleteGeofence';

interface InAccount<Change> {
  change: Change;
  accountId: string | null | undefined;
}

const send = sendOnce(
  async ({ change }: InAccount<GeofenceObject>) => {
    if (!(await (change.update ? updateGeofence(change) : createGeofenceAPI(change))))
      throw new NoAnswerError();
    return true;
  },
  ({ change, accountId }) => findSaved(change, accountId),
);

const remove = sendOnce(
  async ({ change: { id } }: InAccount<GeofenceRecord>) => {
    await deleteGeofenceAPI({ geofenceId: id });
    return true;
  },
  ({ change, accountId }) => findDeleted(change, accountId),
);

/** Adds a geofence or changes one. */
export const saveGeofence = save(
  createGeofence,
  {
    failureText: ({ payload }, failure) => `${payload.name.trim()}: ${getFailureText(failure)}`,
    oneAtATime: true,
  },
  async ({ payload }, { dispatch }) => {
    try {
      dispatch(createGeofenceSuccess(await send({ change: payload, accountId: getConfig().accountId })));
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
    const change = { id, tag: getState().geofence?.hashedGeofence[id]?.tag };
    try {
      dispatch(deleteGeofenceSuccess(await remove({ change, accountId: getConfig().accountId })));
    } catch (failure) {
      dispatch(deleteGeofenceFailed(failure));
      throw failure;
    }
    dispatch(getGeofenceList());
  },
);

export const changeWorkers = [saveGeofence, removeGeofence];
