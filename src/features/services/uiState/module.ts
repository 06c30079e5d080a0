/*
 * Packs the reducers of the app's shared interface state and of the report type into one feature
 * module without workers, and adds both optional slices to the store's state type.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type AppUtilsState, appUtilsReducer } from './state/appUtils';
import { type ReportTypeState, reportTypeReducer } from './state/reportType';

declare module '@/core/store/appState' {
  interface AppState {
    appUtils?: AppUtilsState;
    reportType?: ReportTypeState;
  }
}

export const createAppUtilsModule = (): FeatureModule => ({
  id: MODULE_IDS.APP_UTILS_MODULE,
  reducerMap: { appUtils: appUtilsReducer, reportType: reportTypeReducer },
  workers: [],
});
