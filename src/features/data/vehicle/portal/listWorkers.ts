import { latest } from '@/core/store/workers';
import { reloadVehiclesFailed, resetReloadTimer, triggerVehiclesReload } from '../state/vehicleSlice';
import { loadPage } from '../workers/list';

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
