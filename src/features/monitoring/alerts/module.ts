/*
 * Bundles the alert reducers and workers into one feature module that a store can add and remove.
 * The keys declared on AppState are those of the reducer map and must stay in step with them. They
 * are optional, so readers have to cope with a store that does not hold the module.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type VehicleAlertCountState, vehicleAlertCountReducer } from './portal/vehicleAlertCount';
import { portalWorkers } from './portal/workers';
import { type AlertState, alertReducer } from './state/alert';
import { type NotificationsState, notificationsReducer } from './state/notifications';
import { type PushedNotifications, pushedNotificationsReducer } from './state/pushedNotifications';
import { alertWorkers } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    alert?: AlertState;
    pushNotifications?: NotificationsState;
    pushedNotifications?: PushedNotifications;
    alertSlice?: VehicleAlertCountState;
  }
}

/**
 * Each call returns a new object, so a caller that adds the module with one call and removes it
 * with another cannot count on object identity.
 */
export const createAlertModule = (retained?: boolean): FeatureModule => ({
  id: MODULE_IDS.ALERT_MODULE,
  reducerMap: {
    alert: alertReducer,
    pushNotifications: notificationsReducer,
    pushedNotifications: pushedNotificationsReducer,
    alertSlice: vehicleAlertCountReducer,
  },
  workers: [...alertWorkers, ...portalWorkers],
  retained,
});
