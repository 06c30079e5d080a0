import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { cameraStatusWorker } from './portal/camerasWorkers';
import { exportWorker } from './portal/exportWorker';
import { allVehiclesWorker, bufferedListWorker } from './portal/fleetWorkers';
import { fuelConsumedWorker } from './portal/fuelConsumedWorker';
import { historyWorker } from './portal/historyWorkers';
import { reloadWorker } from './portal/listWorkers';
import { vehicleReducer } from './state/vehicleReducer';
import { vehicleSlice } from './state/vehicleSlice';
import { type VehicleSliceExtendedState, vehicleSliceExtended } from './state/vehicleSliceExtended';
import type { VehicleSliceState } from './types/insights';
import type { VehicleStoreState } from './types/state';
import { briefReportWorkers } from './workers/briefReports';
import { byIdWorker } from './workers/byId';
import { clusterMapWorker } from './workers/fleet';
import { incidentsWorker } from './workers/history';
import { insightWorkers } from './workers/insights';
import { homeListWorker, plainListWorker, statesCountWorker } from './workers/list';
import { lossWorkers } from './workers/losses';
import { lossTableWorkers } from './workers/lossTables';
import { nearbyVehiclesWorker } from './workers/nearby';
import { nearbySpecsWorkers } from './workers/nearbySpecs';
import { reportWorkers } from './workers/reports';
import { statusCorrectionWorkers } from './workers/statusCorrection';
import { summaryWorkers } from './workers/summaries';

declare module '@/core/store/appState' {
  interface AppState {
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
    ...reportWorkers,
    ...lossWorkers,
    ...lossTableWorkers,
    ...briefReportWorkers,
    ...insightWorkers,
    ...nearbySpecsWorkers,
  ],
  retained,
});
