/*
 * Bundles the fuel slice with the two workers that answer its actions, to be added to the store as
 * one module.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { ignoreAlertsWorker } from './portal/workers';
import { type FuelState, fuelSlice } from './state/fuel';
import { loadFuelInfoWorker } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    /**
     * Optional, as the slice exists only once the module is added. The key must match the one in
     * `reducerMap`.
     */
    fuel?: FuelState;
  }
}

export const createFuelModule = (): FeatureModule => ({
  id: MODULE_IDS.FUEL_MODULE,
  reducerMap: { fuel: fuelSlice.reducer },
  workers: [loadFuelInfoWorker, ignoreAlertsWorker],
});
