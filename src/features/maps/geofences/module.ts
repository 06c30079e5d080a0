import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import type { RequestState } from '@/core/store/requestState';
import {
  type GeofenceState,
  geofenceReducer,
  getGeofenceList,
  getGeofenceType,
  getNearByGeofenceDistance,
} from '@/features/data/geofenceList/state/geofence';
import { distanceWorkers } from './portal/distanceWorkers';
import { type HubsState, hubsReducer } from './portal/hubs';
import { vehiclesInsideWorkers } from './portal/vehiclesInsideWorkers';
import { createGeofenceSlice } from './state/createGeofence';
import { deleteGeofenceSlice } from './state/deleteGeofence';
import { type NearbyGeofencesState, nearbyGeofencesReducer } from './state/nearbyGeofences';
import { type NewGeofenceState, newGeofence } from './state/newGeofence';
import { changeWorkers } from './workers/changes';
import { listWorkers } from './workers/list';
import { nearestWorkers } from './workers/nearest';

declare module '@/core/store/appState' {
  interface AppState {
    geofence?: GeofenceState;
    nearbyGeofences?: NearbyGeofencesState;
    newGeofence?: NewGeofenceState;
    createGeofence?: RequestState;
    deleteGeofence?: RequestState;
    hubs?: HubsState;
  }
}

/** What is fetched as soon as the module is in the store. */
interface GeofenceModuleOptions {
  getNearbyGeofence?: { vehicleId?: readonly string[] };
  getGeofences?: boolean;
  otv_tab?: boolean | null;
}

export function createGeofenceModule(options: GeofenceModuleOptions = {}): FeatureModule {
  const { getNearbyGeofence, getGeofences, otv_tab } = options;
  const vids = getNearbyGeofence?.vehicleId;
  return {
    id: MODULE_IDS.GEOFENCE_MODULE,
    reducerMap: {
      geofence: geofenceReducer,
      nearbyGeofences: nearbyGeofencesReducer,
      newGeofence: newGeofence.reducer,
      createGeofence: createGeofenceSlice.reducer,
      deleteGeofence: deleteGeofenceSlice.reducer,
      hubs: hubsReducer,
    },
    workers: [
      ...listWorkers,
      ...distanceWorkers,
      ...nearestWorkers,
      ...changeWorkers,
      ...vehiclesInsideWorkers,
    ],
    initialActions: [
      ...(vids?.length ? [getNearByGeofenceDistance({ vids, lastloc: true, geofenceCount: 20 })] : []),
      ...(getGeofences
        ? [getGeofenceList({ psize: 100, pnum: 1, otv_tab }), getGeofenceType({ otv_tab })]
        : []),
    ],
  };
}
