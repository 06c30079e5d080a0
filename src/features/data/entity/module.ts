/*
 * Bundles the entity reducer and its workers into a module for the store.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type EntityState, entityReducer } from './state/entity';
import { entityWorkers } from './workers';

/**
 * Optional, because the state has no `entity` until the module is added.
 */
declare module '@/core/store/appState' {
  interface AppState {
    entity?: EntityState;
  }
}

export const createEntityModule = (): FeatureModule => ({
  id: MODULE_IDS.ENTITY_MODULE,
  reducerMap: { entity: entityReducer },
  workers: entityWorkers,
});
