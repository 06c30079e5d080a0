/*
 * Bundles the location history's reducer and worker into one feature module for the store.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type LocationHistoryState, locationHistorySlice } from './state/locationHistory';
import { locationHistoryWorker } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    /**
     * Has the same key as `reducerMap` below, so the two must change together.
     */
    locationHistory?: LocationHistoryState;
  }
}

export const createLocationHistoryModule = (): FeatureModule => ({
  id: MODULE_IDS.LOCATION_HISTORY_MODULE,
  reducerMap: { locationHistory: locationHistorySlice.reducer },
  workers: [locationHistoryWorker],
});
