import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type ActiveSessionState, activeSessionReducer } from './state/activeSession';
import { type LoginState, loginReducer } from './state/login';
import { type LogoutWithTempTokenState, logoutWithTempTokenReducer } from './state/logoutWithTempToken';
import { loginWorkers, sessionWorkers } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    login?: LoginState;
    activeSession?: ActiveSessionState;
    logoutWithTempToken?: LogoutWithTempTokenState;
  }
}

export const createLoginModule = (): FeatureModule => ({
  id: MODULE_IDS.LOGIN_MODULE,
  reducerMap: {
    login: loginReducer,
    activeSession: activeSessionReducer,
    logoutWithTempToken: logoutWithTempTokenReducer,
  },
  workers: [...loginWorkers, ...sessionWorkers],
});
