/*
 * Loads drivers by id when `getDriversByIds` is dispatched: the records go into the store under
 * their ids, then success is reported, and a thrown error becomes the failed action.
 */
import { latest } from '@/core/store/workers';
import { getDriversByIdsAPI } from './api/driversByIds';
import {
  driversListSuccess,
  getDriversByIds,
  getDriversByIdsFailed,
  getDriversByIdsSuccess,
} from './state/driver';

export const driverWorkers = [
  latest(getDriversByIds, async ({ driverIds }, { dispatch, signal }) => {
    try {
      // An empty id list skips the request and stores an empty result.
      const drivers =
        driverIds.length > 0 ? ((await getDriversByIdsAPI({ driverIds, signal })).result ?? []) : [];
      dispatch(
        driversListSuccess({
          result: { drivers: drivers.map(({ id }) => id) },
          entities: { drivers: Object.fromEntries(drivers.map((driver) => [driver.id, driver])) },
        }),
      );
      dispatch(getDriversByIdsSuccess());
    } catch (error) {
      dispatch(getDriversByIdsFailed(error));
    }
  }),
];
