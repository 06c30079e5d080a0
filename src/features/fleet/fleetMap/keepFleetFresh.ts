import type { Store } from '@reduxjs/toolkit';
import type { AppState } from '@/core/store/appState';
import { getAllVehiclesForClustering } from '@/features/data/vehicle/state/actions/list';
import type { VehicleListQuery } from '@/features/data/vehicle/types/list';

const REFRESH_INTERVAL = 60_000;
/** Requests have no time-out: a fetch that has run this long is taken to hang. */
const LONGEST_FETCH = 600_000;

/** Fetches the fleet in place of the one shown, and again a minute after each fetch has begun. */
export function keepFleetFresh(
  store: Pick<Store<AppState>, 'dispatch' | 'getState'>,
  request: VehicleListQuery,
) {
  let running: AbortController | undefined;
  let startedAt = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function fetchFleet(reset: boolean): void {
    const previous = running;
    running = new AbortController();
    startedAt = Date.now();
    store.dispatch(getAllVehiclesForClustering({ ...request, signal: running.signal }, { reset }));
    // After the dispatch: aborted before it, the old request would be shown as a failure.
    previous?.abort();
    waitForTurn();
  }

  function waitForTurn(): void {
    clearTimeout(timer);
    timer = setTimeout(() => {
      // Fifty pages can take more than a minute, and would never be through if each minute began them again.
      const isBusy = store.getState().vehicle?.allVehicles.loading && Date.now() - startedAt <= LONGEST_FETCH;
      if (isBusy) waitForTurn();
      else fetchFleet(false);
    }, REFRESH_INTERVAL);
  }

  fetchFleet(true);
  return {
    /** The old fleet stays on the map until the answer comes. */
    refresh: () => fetchFleet(false),
    stop() {
      clearTimeout(timer);
      running?.abort();
    },
  };
}
