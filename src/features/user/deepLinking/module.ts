/*
 * Packs the deep linking reducer as a store module and adds its state to the app's state type.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type DeepLinkingState, deepLinkingReducer } from './state/deepLinking';

/**
 * The key must equal the one in reducerMap and the one in useLinkRouting's state paths.
 */
declare module '@/core/store/appState' {
  interface AppState {
    deeplinking?: DeepLinkingState;
  }
}

export const createDeepLinkingModule = (): FeatureModule => ({
  id: MODULE_IDS.DEEP_LINKING_MODULE,
  reducerMap: { deeplinking: deepLinkingReducer },
  workers: [],
});
