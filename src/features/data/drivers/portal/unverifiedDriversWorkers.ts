/*
 * Connects the requests for unverified drivers with two separate states. The first two workers
 * feed the slice in `unverifiedDrivers.ts`, the third the list in `unverifiedDriversList.ts`.
 */
import { debounced, latest } from '@/core/store/workers';
import { getDriverArtifacts } from '../api/artefacts';
import { getUnverifiedDriversPageAPI } from '../api/unverifiedDrivers';
import {
  fetchUnverifiedDriverFailure,
  fetchUnverifiedDriverStart,
  fetchUnverifiedDriverSuccess,
} from '../state/unverifiedDriversList';
import { unverifiedDriverActions as actions } from './unverifiedDrivers';
import { getUnverifiedDrivers } from './unverifiedDriversRequests';

const unverifiedDriverSaga = latest(actions.getUnverifiedDriverList, async ({ payload }, { dispatch }) => {
  try {
    // The first page fills the slice; if there is none, the list becomes empty and the paging
    // `undefined`.
    const [page] = (await getUnverifiedDrivers(payload)).result;
    dispatch(actions.getUnverifiedDriverListSuccess(page?.drivers ?? []));
    dispatch(actions.getUnverifiedDriverPaging(page?.paging));
  } catch (error) {
    dispatch(actions.getUnverifiedDriverListFailure(error));
  }
});

const driverArtifactsSaga = latest(actions.getDriverArtifacts, async ({ payload }, { dispatch, signal }) => {
  try {
    const { result } = await getDriverArtifacts({ ...payload, signal });
    // The answer is just the address, so the sighting's id has to come from the request.
    dispatch(actions.getDriverArtifactsSuccess({ driverId: payload.driverId, artifacts: result }));
  } catch (error) {
    dispatch(actions.getDriverArtifactsFailure(error));
  }
});

const watchFetchDriver = debounced(500, fetchUnverifiedDriverStart, async ({ payload }, { dispatch }) => {
  try {
    const response = await getUnverifiedDriversPageAPI(payload);
    // The reducer needs `pnum` to choose: page 1 replaces the rows held, and a later page adds
    // those that aren't held yet.
    dispatch(fetchUnverifiedDriverSuccess({ response, pnum: payload.pnum }));
  } catch (error) {
    dispatch(fetchUnverifiedDriverFailure(error));
  }
});

export const unverifiedDriverWorkers = [unverifiedDriverSaga, driverArtifactsSaga, watchFetchDriver];
