/*
 * Keeps the home list and the counts of vehicles by state up to date, each with its own worker, so
 * a new request for one doesn't end the other.
 */
import { latest } from '@/core/store/workers';
import { homePages } from '../api/getVehicleList';
import { getVehicleStatesCountAPI } from '../api/getVehicleStatesCount';
import { normalizeVehicleListResponse } from '../normalizeVehicleListResponse';
import {
  getDebounceVehicleList,
  getVehicleListFailed,
  getVehicleListSuccess,
  getVehicleStateCount,
  getVehicleStateCountFailed,
  getVehicleStateCountSuccess,
} from '../state/actions/list';
import { setCurrentVehicle } from '../state/actions/records';

export const homeListWorker = latest(
  getDebounceVehicleList,
  async ({ body, setFirstVehicle }, { dispatch, signal }) => {
    try {
      // lastLoc and signal follow the spread, so body can't override them.
      const page = normalizeVehicleListResponse(await homePages.ask({ ...body, lastLoc: true, signal }));
      dispatch(getVehicleListSuccess(page));
      // Comes after the list is stored, so the vehicle in focus already has its record.
      if (setFirstVehicle && page.list[0]) dispatch(setCurrentVehicle(page.list[0]));
    } catch (error) {
      // A failed further page carries its query along, which sets it apart from a failed first
      // page.
      dispatch(getVehicleListFailed(body?.append ? { error, ...body } : error));
    }
  },
);

export const statesCountWorker = latest(getVehicleStateCount, async ({ body }, { dispatch, signal }) => {
  try {
    dispatch(getVehicleStateCountSuccess(await getVehicleStatesCountAPI({ signal, ...body })));
  } catch (failure) {
    dispatch(getVehicleStateCountFailed(failure));
  }
});
