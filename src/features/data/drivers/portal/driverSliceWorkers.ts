/*
 * Runs the requests behind the driver slice's actions. Each worker takes the payload of its
 * action, calls an API and dispatches the outcome, which the reducers in `driverReducers.ts`
 * store. Every failure ends in a dispatched message, so no part of the state is left loading by an
 * error. The two reads pass the worker's `signal` to their request; assigning and unassigning
 * don't.
 */
import { isSuccess } from '@/core/http/envelope';
import { asFailure } from '@/core/http/failure';
import { normalizeDrivers } from '@/core/store/normalise';
import { latest } from '@/core/store/workers';
import { getVehicleById } from '@/features/data/vehicle/state/actions/records';
import { runDashboardQuery } from '@/features/services/dashboardQuery/runDashboardQuery';
import { assignDriverAPI, unassignDriverAPI } from '../api/assignment';
import { getDriversByIdsAPI } from '../api/driversByIds';
import {
  assignDriverFailed,
  assignDriverInit,
  assignDriverSuccess,
  fetchDriverDetailsForNearbyVehicleByIds,
  getDriverScore,
  unassignDriverFailed,
  unassignDriverInit,
  unassignDriverSuccess,
  updateDriverDetailsForNearbyVehicleByIds,
  updateDriverScore,
} from '../state/driverSlice';
import { setFilterValue } from './driverActions';
import { DRIVER_SCORE_API_QUERY, driverScoreOf, type ScoreRow } from './driverScore';

/** An answer that refused has no message of its own. */
const messageOr = (fallback: string, thrown: unknown) => asFailure(thrown).message || fallback;

const fetchDriverDetailsForNearbyVehicleByIdsSaga = latest(
  fetchDriverDetailsForNearbyVehicleByIds,
  async ({ payload }, { dispatch, signal }) => {
    try {
      // An answer without `result` counts as no drivers.
      const drivers = (await getDriversByIdsAPI({ ...payload, signal })).result ?? [];
      dispatch(
        updateDriverDetailsForNearbyVehicleByIds({
          data: normalizeDrivers({ drivers }).entities.drivers ?? {},
        }),
      );
    } catch (error) {
      // The reducer merges the empty `data` into the drivers held, so they outlast the failure.
      const errorMessage = messageOr('error fetching driver data', error);
      dispatch(updateDriverDetailsForNearbyVehicleByIds({ errorMessage, data: {} }));
    }
  },
);

const getDriverScoreSaga = latest(getDriverScore, async ({ payload }, { dispatch, signal }) => {
  try {
    const answer = await runDashboardQuery<ScoreRow>(DRIVER_SCORE_API_QUERY, payload, [], { signal });
    // Throwing the refused answer sends it down the same path as a failed request, where it gets
    // the fallback text.
    if (!isSuccess(answer)) throw answer;
    // Without a row in the output, `driverScoreOf` falls back on its empty default and gives 0.
    dispatch(updateDriverScore({ data: driverScoreOf(answer?.result?.output?.[0]) }));
  } catch (error) {
    // Unlike the nearby drivers, the score is replaced, so a failure leaves the empty text.
    const errorMessage = messageOr('Error occured while getting accessing Driver score', error);
    dispatch(updateDriverScore({ errorMessage, data: '' }));
  }
});

const watchUnassignDriver = latest(unassignDriverInit, async ({ payload }, { dispatch }) => {
  try {
    await unassignDriverAPI(payload);
    dispatch(unassignDriverSuccess());
    // The slice records only that the request succeeded, so the vehicle itself has to be fetched
    // again for its record to show the change.
    if (payload.vehicleId) dispatch(getVehicleById([payload.vehicleId]));
  } catch (error) {
    dispatch(unassignDriverFailed(messageOr('Failed to unassign driver', error)));
  }
});

const watchAssignDriver = latest(assignDriverInit, async ({ payload }, { dispatch }) => {
  try {
    await assignDriverAPI(payload);
    dispatch(assignDriverSuccess());
    if (payload.vehicleId) dispatch(getVehicleById([payload.vehicleId]));
    // These three go to the `filters` of the driver state, not to the slice. They follow the
    // success, so after a failed request the selection and the open list stay as they were.
    dispatch(setFilterValue('selectedDriver', ''));
    dispatch(setFilterValue('listOpen', 'close'));
    dispatch(setFilterValue('removeDriverAlert', false));
  } catch (error) {
    dispatch(assignDriverFailed(messageOr('Failed to assign driver', error)));
  }
});

export const driverSliceWorkers = [
  fetchDriverDetailsForNearbyVehicleByIdsSaga,
  getDriverScoreSaga,
  watchUnassignDriver,
  watchAssignDriver,
];
