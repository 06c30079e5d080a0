/*
 * Bundles the reducers and workers of the fault code feature into one module for the store, and
 * adds the matching slices to the type of the app's state.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { catalogueWorkers } from './portal/catalogueWorkers';
import { type DtcInfoSliceState, dtcInfoSliceReducer } from './portal/dtcInfoSlice';
import { occurrenceWorkers } from './portal/occurrenceWorkers';
import { dtcReducer } from './state/dtcs';
import type { DtcState } from './state/types';
import { historyWorker } from './workers/history';
import { infoWorker } from './workers/info';

/**
 * Declaration merging: the keys must equal those of `reducerMap` below, or typed reads would miss
 * the real state. Both are optional, so readers have to allow for an absent slice.
 */
declare module '@/core/store/appState' {
  interface AppState {
    dtcs?: DtcState;
    dtcSlice?: DtcInfoSliceState;
  }
}

export const createDtcModule = (): FeatureModule => ({
  id: MODULE_IDS.DTC_MODULE,
  reducerMap: { dtcs: dtcReducer, dtcSlice: dtcInfoSliceReducer },
  workers: [infoWorker, historyWorker, ...occurrenceWorkers, ...catalogueWorkers],
});
