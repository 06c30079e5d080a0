/*
 * Plugs the check-in reducer and its workers into the store; amCheckin is optional in AppState, so
 * readers allow for its absence, as `?? false` does in the hooks.
 */
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type AmCheckinState, amSlice } from './state/amCheckin';
import { watchCheckin, watchDeviceCount } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    amCheckin?: AmCheckinState;
  }
}

export const createAmCheckinModule = (): FeatureModule => ({
  id: MODULE_IDS.AM_CHECKIN,
  reducerMap: { amCheckin: amSlice.reducer },
  workers: [watchCheckin, watchDeviceCount],
});
