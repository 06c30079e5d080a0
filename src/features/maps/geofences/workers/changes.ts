import { every } from '@/core/store/workers';
import { getGeofenceList } from '@/features/data/geofenceList/state/geofence';
import { showSnackbar } from '@/ui/controls/snackbar';
import { createGeofenceAPI } from '../api/createGeofence';
import { deleteGeofenceAPI } from '../api/deleteGeofence';
import { updateGeofence } from '../api/updateGeofence';
import { getFailureText } from '../getFailureText';
import { createGeofence, createGeofenceFailed, createGeofenceSuccess } from '../state/createGeofence';
import { deleteGeofence, deleteGeofenceFailed, deleteGeofenceSuccess } from '../state/deleteGeofence';

let newestSave: unknown;

export const changeWorkers = [
  every(createGeofence, async (save, { dispatch, getState }) => {
    const { payload } = save;
    newestSave = save;
    const outcome = await (payload.update ? updateGeofence(payload) : createGeofenceAPI(payload)).then(
      (result) => (result ? createGeofenceSuccess(result) : createGeofenceFailed(undefined)),
      createGeofenceFailed,
    );
    // A form that was left meanwhile has reset the state, and the next one must not take the outcome for its own.
    if (save === newestSave && getState().createGeofence?.loading) dispatch(outcome);
    else if (createGeofenceSuccess.match(outcome)) dispatch(getGeofenceList());
    // Nobody else would say that it isn't there.
    else showSnackbar(`${payload.name.trim()}: ${getFailureText(outcome.payload)}`, { color: 'error' });
  }),

  every(deleteGeofence, async ({ payload }, { dispatch }) => {
    dispatch(await deleteGeofenceAPI(payload).then(deleteGeofenceSuccess, deleteGeofenceFailed));
  }),
];
