import { fetchAllPages } from '@/core/http/fetchAllPages';
import { latest } from '@/core/store/workers';
import { getGeofenceListAPI, getGeofenceTypesAPI } from '@/features/data/geofenceList/api/geofenceList';
import {
  getGeofenceList,
  getGeofenceListFailed,
  getGeofenceListSuccess,
  getGeofenceType,
  getGeofenceTypeFailed,
  getGeofenceTypeSuccess,
} from '@/features/data/geofenceList/state/geofence';
import { normalizeGeofences } from '@/features/data/geofenceList/state/normalizeGeofences';

/** Whatever the caller asks for. */
const PAGE_SIZE = 50;

export const listWorkers = [
  latest(getGeofenceList, async ({ filters }, { dispatch, isOver, signal }) => {
    try {
      const { items, paging } = await fetchAllPages({
        fetchPage: (pnum) => getGeofenceListAPI({ ...filters, pnum, psize: PAGE_SIZE }, signal),
        itemsOf: ({ gf }) => gf,
        isLast: (answer, count) => count >= (answer.paging?.total ?? 0),
        isOver,
      });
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
