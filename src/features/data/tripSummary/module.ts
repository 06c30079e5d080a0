import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { summarySlice, type TripSummaryState } from './state/tripSummary';
import { watchGetTripSummary } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    tripSummary?: TripSummaryState;
  }
}

export const createTripSummaryModule = (): FeatureModule => ({
  id: MODULE_IDS.TRIP_NATIVE,
  reducerMap: { tripSummary: summarySlice.reducer },
  workers: [watchGetTripSummary],
});
