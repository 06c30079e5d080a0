import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type AlertGeofenceState, alertGeofenceReducer } from './state/alertGeofence';
import { type GeofenceConfigState, geofenceConfigReducer } from './state/geofenceCofig';
import { alertGeofenceWorkers } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    alertGeofence?: AlertGeofenceState;
    geofenceCofig?: GeofenceConfigState;
  }
}

export const createAlertGeofenceModule = (): FeatureModule => ({
  id: MODULE_IDS.ALERT_GEOFENCE,
  reducerMap: { alertGeofence: alertGeofenceReducer, geofenceCofig: geofenceConfigReducer },
  workers: alertGeofenceWorkers,
});
