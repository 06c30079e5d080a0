/*
 * Bundles the driver feature for the store. The reducers hold its state, the workers are gathered
 * from the portal and workers folders into one flat list, and createDriverModule returns both
 * under the module's ID. The type declaration makes the same state known to the rest of the app.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { driverSliceWorkers } from './portal/driverSliceWorkers';
import { driverWorkers } from './portal/driverWorkers';
import { type UnverifiedDriversState, unverifiedDriversReducer } from './portal/unverifiedDrivers';
import { unverifiedDriverWorkers } from './portal/unverifiedDriversWorkers';
import { type DriverState, driverReducer } from './state/driver';
import { type DriverSliceState, driverSliceReducer } from './state/driverSlice';
import { type NewDriverFormState, newDriverFormReducer } from './state/newDriverForm';
import { type UnverifiedDriversListState, unverifiedDriversListReducer } from './state/unverifiedDriversList';
import { type VisionDriverState, visionDriverReducer } from './state/visionDriver';
import { saveAssignment } from './workers/assignment';
import { getDriversByIdsSaga } from './workers/driver';
import { visionDriverWorkers } from './workers/visionDriver';

/**
 * TypeScript merges these fields into the shared AppState. They are optional, so code that reads
 * them has to allow for a missing slice, as DriversFailure does with "driver?.".
 */
declare module '@/core/store/appState' {
  interface AppState {
    driver?: DriverState;
    driverSlice?: DriverSliceState;
    visionDriver?: VisionDriverState;
    newDriverForm?: NewDriverFormState;
    unverifiedDriversList?: UnverifiedDriversListState;
    unverifiedDrivers?: UnverifiedDriversState;
  }
}

/**
 * The keys of reducerMap must match the names in AppState, since paths such as
 * "driver.hashedDrivers" rely on them. A new slice therefore needs an entry in both places.
 */
export const createDriverModule = (): FeatureModule => ({
  id: MODULE_IDS.DRIVER_MODULE,
  reducerMap: {
    driver: driverReducer,
    driverSlice: driverSliceReducer,
    visionDriver: visionDriverReducer,
    newDriverForm: newDriverFormReducer,
    unverifiedDriversList: unverifiedDriversListReducer,
    unverifiedDrivers: unverifiedDriversReducer,
  },
  workers: [
    getDriversByIdsSaga,
    saveAssignment,
    ...driverWorkers,
    ...unverifiedDriverWorkers,
    ...visionDriverWorkers,
    ...driverSliceWorkers,
  ],
});
