import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { getSpecsList, type SpecsState, specsReducer } from '@/features/data/specList/state/specs';
import { specsWorkers } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    specs?: SpecsState;
  }
}

export const createSpecsModule = (fetchOnLoad = true): FeatureModule => ({
  id: MODULE_IDS.SPECS_MODULE,
  reducerMap: { specs: specsReducer },
  workers: specsWorkers,
  initialActions: fetchOnLoad ? [getSpecsList({})] : [],
});
