import { latest } from '@/core/store/workers';
import { getGeofenceTypesAPI } from '@/features/data/geofenceList/api/geofenceList';
import {
  getGeofenceList,
  getGeofenceListFailed,
  getGeofenceListSuccess,
  getGeofenceType,
  getGeofenceTypeFailed,
  getGeofenceTypeSuccess,
} from '@/features/data/geofenceList/state/geofence';
import { normalizeGeofences } from '@/features/data/geofenceList/state/normalizeGeofences';
import { fetchAllGeofences } from '../api/fetchAllGeofences';

export const listWorkers = [
  latest(getGeofenceList, async ({ filters }, { dispatch, isOver, signal }) => {
    try {
      const { items, paging } = await fetchAllGeofences(filters, { isOver, signal });
      // Without a total nobody can tell whether the list is whole.
      dispatch(
        getGeofenceListSuccess(normalizeGeofences(paging?.total === undefined ? {} : { gf: items, paging })),
      );
    } catch (failure) {
      dispatch(getGeofenceListFailed(failure));
    }
  }),

  latest(getGeofenceType, async ({ filters }, { dispatch, signal }) => {
    try {
      dispatch(getGeofenceTypeSuccess(await getGeofenceTypesAPI(filters, signal)));
    } catch (failure) {
      dispatch(getGeofenceTypeFailed(failure));
    }
  }),
];
