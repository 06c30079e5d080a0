/*
 * Bundles the reducer of the `topoJson` slice with the worker that fills it. The slice is optional
 * in `AppState`, so readers must allow for its absence.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type TopoJsonState, topoJsonReducer } from './state/topoJson';
import { getTopoJsonDataFromS3 } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    topoJson?: TopoJsonState;
  }
}

export const createTopoJsonModule = (): FeatureModule => ({
  id: MODULE_IDS.TOPOJSON_MODULE,
  reducerMap: { topoJson: topoJsonReducer },
  workers: [getTopoJsonDataFromS3],
});
