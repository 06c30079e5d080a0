/*
 * Bundles the service reminders feature for the store: its reducer under the servicereminders key
 * and the workers that answer its actions. The workers cover the reminders themselves as well as
 * the portal's programs, tasks and email export.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { sendExportViaEmailSaga } from './portal/emailExportWorkers';
import {
  createServiceProgramSaga,
  deleteServiceProgramSaga,
  editServiceProgramSaga,
  getServiceProgramSaga,
} from './portal/programsWorkers';
import { createServiceTaskSaga, editServiceTaskSaga, getServiceTaskSaga } from './portal/tasksWorkers';
import type { ServiceRemindersState } from './state/initialState';
import { serviceRemindersReducer } from './state/reducer';
import {
  createMaintenanceHistorySaga,
  getServiceRemindersCountSaga,
  getServiceRemindersListSaga,
} from './workers/reminders';

/**
 * Declaration merging adds the slice to the shared state type. It is optional, so code that reads
 * it must allow for its absence.
 */
declare module '@/core/store/appState' {
  interface AppState {
    servicereminders?: ServiceRemindersState;
  }
}

/**
 * The module hands over just these workers, so a new one has to be added here too.
 */
const serviceRemindersRootWorker = [
  getServiceRemindersListSaga,
  getServiceRemindersCountSaga,
  createMaintenanceHistorySaga,
  createServiceProgramSaga,
  createServiceTaskSaga,
  getServiceTaskSaga,
  editServiceTaskSaga,
  getServiceProgramSaga,
  editServiceProgramSaga,
  deleteServiceProgramSaga,
  sendExportViaEmailSaga,
];

export const createServiceReminderModule = (): FeatureModule => ({
  id: MODULE_IDS.SERVICE_REMINDER_MODULE,
  reducerMap: { servicereminders: serviceRemindersReducer },
  workers: serviceRemindersRootWorker,
});
