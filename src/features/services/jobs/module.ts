import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type JobExecuterState, jobExecuterReducer } from './portal/jobExecuter';
import { jobWorkers } from './portal/workers';

declare module '@/core/store/appState' {
  interface AppState {
    jobExecuter?: JobExecuterState;
  }
}

export const createJobExecuterModule = (): FeatureModule => ({
  id: MODULE_IDS.JOB_EXECUTER,
  reducerMap: { jobExecuter: jobExecuterReducer },
  workers: jobWorkers,
});
