import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type DtcInfoSliceState, dtcInfoSliceReducer } from './state/dtcInfoSlice';
import { dtcReducer } from './state/dtcs';
import type { DtcState } from './state/types';
import { catalogueWorkers } from './workers/catalogue';
import { infoWorker } from './workers/info';
import { occurrenceWorkers } from './workers/occurrences';

declare module '@/core/store/appState' {
  interface AppState {
    dtcs?: DtcState;
    dtcSlice?: DtcInfoSliceState;
  }
}

export const createDtcModule = (): FeatureModule => ({
  id: MODULE_IDS.DTC_MODULE,
  reducerMap: { dtcs: dtcReducer, dtcSlice: dtcInfoSliceReducer },
  workers: [infoWorker, ...occurrenceWorkers, ...catalogueWorkers],
});
