import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type SocState, socReducer } from './state/soc';
import { sendSocExportWorker } from './workers';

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
