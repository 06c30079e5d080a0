/*
 * Bundles the status reducer and its worker as a feature of the store; the key in `reducerMap` has
 * to match the one added to `AppState`.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type InfraStatusState, infraStatusReducer } from './portal/infraStatusState';
import { watchGetInfraStatus } from './portal/workers';

declare module '@/core/store/appState' {
  interface AppState {
    infraStatus?: InfraStatusState;
  }
}

export const createInfraStatusModule = (): FeatureModule => ({
  id: MODULE_IDS.INFRA_STATUS_MODULE,
  reducerMap: { infraStatus: infraStatusReducer },
  workers: [watchGetInfraStatus],
});
