/*
 * Packs the modal reducer as a feature module without workers and adds its optional slice to the
 * store's state type.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type ModalState, modalReducer } from './state/modal';

declare module '@/core/store/appState' {
  interface AppState {
    modal?: ModalState;
  }
}

export const createModalModule = (): FeatureModule => ({
  id: MODULE_IDS.MODAL_MODULE,
  reducerMap: { modal: modalReducer },
  workers: [],
});
