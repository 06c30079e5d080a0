import { latest, type Run } from '@/core/store/workers';
import { getVehicleListAPI, homePages } from '../api/getVehicleList';
import { getVehicleOptionsBasedOnConfig } from '../api/getVehicleOptionsBasedOnConfig';
import { getVehicleStatesCountAPI } from '../api/getVehicleStatesCount';
import { normalizeVehicleListResponse } from '../normalizeVehicleListResponse';
import {
  getDebounceVehicleList,
  getVehicleList,
  getVehicleListFailed,
  getVehicleListSuccess,
  getVehicleStateCount,
  getVehicleStateCountFailed,
  getVehicleStateCountSuccess,
} from '../state/actions/list';
import { setCurrentVehicle } from '../state/actions/records';
import { applyZeroSpeedRule } from '../zeroSpeed';

type ListRequest = Partial<Omit<ReturnType<typeof getVehicleList>, 'type'>>;

/** Stores a page, or stores the failure and passes it on. */
export async function loadPage({ body, payload, setFirstVehicle }: ListRequest, { dispatch, signal }: Run) {
  try {
    const { v, paging } = await getVehicleListAPI({
      signal,
      ...body,
      lastLoc: payload?.lastLoc ?? true,
      getAccountNames: true,
      ...getVehicleOptionsBasedOnConfig(),
    });
    const page = normalizeVehicleListResponse({ v: applyZeroSpeedRule(v), paging });
    dispatch(getVehicleListSuccess(page));
    if (setFirstVehicle && v?.[0]) dispatch(setCurrentVehicle(v[0].id));
    return page;
  } catch (error) {
    dispatch(getVehicleListFailed({ error, ...body }));
    throw error;
  }
}

/** The plain list, for other workers too. Gives the page, or nothing after a failure, which it has reported. */
export const vehicleListHandler = (request: ListRequest, run: Run) =>
  loadPage(request, run).catch(() => undefined);

export const plainListWorker = latest(getVehicleList, vehicleListHandler);

export const homeListWorker = latest(
  getDebounceVehicleList,
  async ({ body, setFirstVehicle }, { dispatch, signal }) => {
    try {
      const page = normalizeVehicleListResponse(await homePages.ask({ ...body, lastLoc: true, signal }));
      dispatch(getVehicleListSuccess(page));
      if (setFirstVehicle && page.list[0]) dispatch(setCurrentVehicle(page.list[0]));
    } catch (error) {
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
