/*
 * Answers `getDriversByIds` with the drivers' records, normalised for the store, followed by the
 * success flag. An error at any step sets the failed state instead of being thrown.
 */
import { normalizeDrivers } from '@/core/store/normalise';
import { latest } from '@/core/store/workers';
import { getDriversByIdsAPI } from '../api/driversByIds';
import {
  driversListSuccess,
  getDriversByIds,
  getDriversByIdsFailed,
  getDriversByIdsSuccess,
} from '../state/driver';

export const getDriversByIdsSaga = latest(getDriversByIds, async ({ driverIds }, { dispatch, signal }) => {
  try {
    // Without ids there is no request, but both success actions still follow.
    const drivers =
      driverIds.length > 0 ? ((await getDriversByIdsAPI({ driverIds, signal })).result ?? []) : [];
    // The records first: whoever waits for the flag reads them next.
    dispatch(driversListSuccess(normalizeDrivers({ drivers })));
    dispatch(getDriversByIdsSuccess());
  } catch (error) {
    dispatch(getDriversByIdsFailed(error));
  }
});
