/*
 * Bundles the reducer and workers of the user settings into one feature module and adds their
 * slice to the type of the app state.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type UserSettingsState, userSettingsReducer } from './state/userSettings';
import { userSettingsWorkers } from './workers';

declare module '@/core/store/appState' {
  // The slice is optional, so readers must allow for its absence.
  interface AppState {
    userSettings?: UserSettingsState;
  }
}

export const createUserSettingsModule = (): FeatureModule => ({
  id: MODULE_IDS.USER_SETTINGS_MODULE,
  reducerMap: { userSettings: userSettingsReducer },
  workers: userSettingsWorkers,
});
