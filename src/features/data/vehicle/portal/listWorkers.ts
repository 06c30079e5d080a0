import { latest, type Run } from '@/core/store/workers';
import { getVehicleListAPI } from '../api/getVehicleList';
import { normalizeVehicleListResponse } from '../normalizeVehicleListResponse';
import { getVehicleListFailed, getVehicleListSuccess } from '../state/actions/list';
import { setCurrentVehicle } from '../state/actions/records';
import { reloadVehiclesFailed, resetReloadTimer, triggerVehiclesReload } from '../state/vehicleSlice';
import { applyZeroSpeedRule } from '../zeroSpeed';
import { getVehicleOptionsBasedOnConfig } from './getVehicleOptionsBasedOnConfig';
import { getVehicleList } from './listActions';

type ListRequest = Partial<Omit<ReturnType<typeof getVehicleList>, 'type'>>;

/** Stores a page, or stores the failure and passes it on. */
async function loadPage({ body, payload, setFirstVehicle }: ListRequest, { dispatch, signal }: Run) {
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

/** Keeps the address of a request short. */
const RELOAD_BATCH = 25;

/** Fetches the listed vehicles afresh; the list keeps its ids and their order. */
export const reloadWorker = latest(triggerVehiclesReload, async ({ payload }, run) => {
  const ids = run.getState().vehicle?.vehicleList.list ?? [];
  try {
    for (let start = 0; start < ids.length && !run.isOver(); start += RELOAD_BATCH) {
      await loadPage({ body: { ...payload, vids: ids.slice(start, start + RELOAD_BATCH) } }, run);
    }
    run.dispatch(resetReloadTimer());
  } catch (failure) {
    run.dispatch(reloadVehiclesFailed(failure));
  }
});
