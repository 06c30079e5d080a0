import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import {
  type GeofenceState,
  geofenceReducer,
  getGeofenceList,
  getGeofenceType,
  getNearByGeofenceDistance,
} from './state/geofence';
import { type NearbyGeofencesState, nearbyGeofencesReducer } from './state/nearbyGeofences';
import { listWorkers } from './workers/list';
import { nearestWorkers } from './workers/nearest';

declare module '@/core/store/appState' {
  interface AppState {
    geofence?: GeofenceState;
    nearbyGeofences?: NearbyGeofencesState;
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
    reducerMap: { geofence: geofenceReducer, nearbyGeofences: nearbyGeofencesReducer },
    workers: [...listWorkers, ...nearestWorkers],
    initialActions: [
      ...(vids?.length ? [getNearByGeofenceDistance({ vids, lastloc: true, geofenceCount: 20 })] : []),
      ...(getGeofences
        ? [getGeofenceList({ psize: 100, pnum: 1, otv_tab }), getGeofenceType({ otv_tab })]
        : []),
    ],
  };
}
