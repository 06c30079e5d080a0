/*
 * Ties the slice for health answers to the workers that fill it, and types its state as optional,
 * so readers must allow for its absence.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type HealthAlgosState, healthAlgosReducer } from './state/healthAlgos';
import { healthAlgosWorkers } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    healthAlgos?: HealthAlgosState;
  }
}

export const createHealthAlgosModule = (): FeatureModule => ({
  id: MODULE_IDS.HEALTH_ALGOS,
  reducerMap: { healthAlgos: healthAlgosReducer },
  workers: healthAlgosWorkers,
});
