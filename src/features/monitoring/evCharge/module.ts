import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { sendSocExportWorker } from './portal/workers';
import { type SocState, socReducer } from './state/soc';

declare module '@/core/store/appState' {
  interface AppState {
    soc?: SocState;
  }
}

export const createSocModule = (): FeatureModule => ({
  id: MODULE_IDS.SOC_MODULE,
  reducerMap: { soc: socReducer },
  workers: [sendSocExportWorker],
});
