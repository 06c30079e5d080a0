import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type AdBlueState, adBlueSlice } from './state/adblue';
import { loadAdBlueInfoWorker } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    adblue?: AdBlueState;
  }
}

export const createAdBlueModule = (): FeatureModule => ({
  id: MODULE_IDS.ADBLUE_MODULE,
  reducerMap: { adblue: adBlueSlice.reducer },
  workers: [loadAdBlueInfoWorker],
});
