/*
 * Bundles the comparison's reducer and workers into a feature module and adds its state to the
 * type of the app's store.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type VehicleComparisionState, vehicleComparisionSlice } from './state/vehicleComparision';
import { vehicleComparisonWorkers } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    /**
     * Optional, so whoever reads it must allow for a store without this reducer.
     */
    vehicleComparision?: VehicleComparisionState;
  }
}

export const createVehicleComparisonModule = (): FeatureModule => ({
  id: MODULE_IDS.VEHICLE_COMPARISION,
  reducerMap: { vehicleComparision: vehicleComparisionSlice.reducer },
  workers: vehicleComparisonWorkers,
});
