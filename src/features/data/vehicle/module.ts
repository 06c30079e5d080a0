/*
 * Bundles the reducers and workers for vehicles into one feature module, which a store takes on
 * through addModules. The reducers fill three branches of the state: vehicle, vehicleSlice and
 * vehicleSliceExtended. The workers do the fetching that actions ask for and dispatch the outcome,
 * which the reducers then store. Each call builds a new module object around the same reducers and
 * workers, and passes retained on as given.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { briefReportWorkers } from './portal/briefReportWorkers';
import { cameraStatusWorker } from './portal/camerasWorkers';
import { exportWorker } from './portal/exportWorker';
import { allVehiclesWorker, bufferedListWorker } from './portal/fleetWorkers';
import { fuelConsumedWorker } from './portal/fuelConsumedWorker';
import { historyWorker } from './portal/historyWorkers';
import { insightWorkers } from './portal/insightWorkers';
import { plainListWorker, reloadWorker } from './portal/listWorkers';
import { lossTableWorkers } from './portal/lossTableWorkers';
import { lossWorkers } from './portal/lossWorkers';
import { nearbySpecsWorkers } from './portal/nearbySpecsWorkers';
import { vehicleSummaryWorkers } from './portal/summaryWorkers';
import { type VehicleSliceExtendedState, vehicleSliceExtended } from './portal/vehicleSliceExtended';
import { vehicleReducer } from './state/vehicleReducer';
import { vehicleSlice } from './state/vehicleSlice';
import type { VehicleSliceState } from './types/insights';
import type { VehicleStoreState } from './types/state';
import { byIdWorker } from './workers/byId';
import { clusterMapWorker } from './workers/fleet';
import { incidentsWorker } from './workers/history';
import { homeListWorker, statesCountWorker } from './workers/list';
import { nearbyVehiclesWorker } from './workers/nearby';
import { reportWorkers } from './workers/reports';
import { statusCorrectionWorkers } from './workers/statusCorrection';
import { summaryWorkers } from './workers/summaries';

/**
 * Adds the three branches to the shared state type, so that selectors elsewhere can read them
 * without a cast. The names must match the keys of reducerMap, since the compiler doesn't compare
 * the two here.
 */
declare module '@/core/store/appState' {
  interface AppState {
    /**
     * Optional, as a store has no such branch before the module is added. Readers therefore go
     * through "vehicle?." and need a fallback.
     */
    vehicle?: VehicleStoreState;
    vehicleSlice?: VehicleSliceState;
    vehicleSliceExtended?: VehicleSliceExtendedState;
  }
}

/** The app's one store of vehicles, and of what is fetched about them. */
export const createVehicleModule = ({ retained }: { retained?: boolean } = {}): FeatureModule => ({
  id: MODULE_IDS.VEHICLE_MODULE,
  reducerMap: { vehicle: vehicleReducer, vehicleSlice: vehicleSlice.reducer, vehicleSliceExtended },
  workers: [
    plainListWorker,
    byIdWorker,
    allVehiclesWorker,
    clusterMapWorker,
    bufferedListWorker,
    historyWorker,
    incidentsWorker,
    statesCountWorker,
    homeListWorker,
    nearbyVehiclesWorker,
    ...statusCorrectionWorkers,
    fuelConsumedWorker,
    reloadWorker,
    cameraStatusWorker,
    exportWorker,
    ...summaryWorkers,
    ...vehicleSummaryWorkers,
    ...reportWorkers,
    ...lossWorkers,
    ...lossTableWorkers,
    ...briefReportWorkers,
    ...insightWorkers,
    ...nearbySpecsWorkers,
  ],
  retained,
});
