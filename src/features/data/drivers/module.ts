import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type DriverState, driverReducer } from './state/driver';
import { type DriverSliceState, driverSliceReducer } from './state/driverSlice';
import { driverWorkers } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    driver?: DriverState;
    driverSlice?: DriverSliceState;
  }
}

export const createDriverModule = (): FeatureModule => ({
  id: MODULE_IDS.DRIVER_MODULE,
  reducerMap: { driver: driverReducer, driverSlice: driverSliceReducer },
  workers: driverWorkers,
});
