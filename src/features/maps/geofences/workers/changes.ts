import { NoAnswerError } from '@/core/http/envelope';
import { isUnanswered } from '@/core/http/isUnanswered';
import { type Run, save } from '@/core/store/workers';
import { getGeofenceList } from '@/features/data/geofenceList/state/geofence';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import { createGeofenceAPI } from '../api/createGeofence';
import { deleteGeofenceAPI } from '../api/deleteGeofence';
import { fetchAllGeofences } from '../api/fetchAllGeofences';
import { updateGeofence } from '../api/updateGeofence';
import { getFailureText } from '../getFailureText';
import { createGeofence, createGeofenceFailed, createGeofenceSuccess } from '../state/createGeofence';
import { deleteGeofence, deleteGeofenceFailed, deleteGeofenceSuccess } from '../state/deleteGeofence';

const sameName = (one: unknown, other: unknown) => String(one ?? '').trim() === String(other ?? '').trim();

/**
 * When no answer comes, the geofences of that name tell whether the back end has done it all the same: another try would
 * add a second one, or delete one that is gone.
 */
async function confirm<Answer>(
  request: Promise<Answer>,
  name: string | undefined,
  isDone: (named: GeofenceRecord[]) => boolean,
  run: Run,
): Promise<Answer | true> {
  try {
    return await request;
  } catch (failure) {
    if (!isUnanswered(failure) || !name) throw failure;
    const found = await fetchAllGeofences({ query: name.trim() }, { isOver: run.isOver }).catch(
      () => undefined,
    );
    if (found && isDone(found.items.filter(({ tag }) => sameName(tag, name)))) return true;
    throw failure;
  }
}

/** Adds a geofence or changes one. */
export const saveGeofence = save(
  createGeofence,
  {
    failureText: ({ payload }, failure) => `${payload.name.trim()}: ${getFailureText(failure)}`,
    oneAtATime: true,
  },
  async ({ payload }, run) => {
    const { dispatch } = run;
    const held = run.getState().geofence?.hashedGeofence;
    const isAdded = (named: GeofenceRecord[]) => named.some(({ id }) => !held?.[id]);
    try {
      const result = await (payload.update
        ? updateGeofence(payload)
        : confirm(createGeofenceAPI(payload), payload.name, isAdded, run));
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
  async ({ payload }, run) => {
    const { dispatch } = run;
    const { geofenceId } = payload;
    const name = run.getState().geofence?.hashedGeofence[geofenceId]?.tag;
    const isGone = (named: GeofenceRecord[]) => named.every(({ id }) => id !== geofenceId);
    try {
      dispatch(deleteGeofenceSuccess(await confirm(deleteGeofenceAPI(payload), name, isGone, run)));
    } catch (failure) {
      dispatch(deleteGeofenceFailed(failure));
      throw failure;
    }
    dispatch(getGeofenceList());
  },
);

export const changeWorkers = [saveGeofence, removeGeofence];
