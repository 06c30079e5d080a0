import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { googlePlacesSlice, type PlacesState } from './state/googlePlaces';
import { placeByIdWatcher } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    'google-places'?: PlacesState;
  }
}

export const createGooglePlacesModule = (): FeatureModule => ({
  id: MODULE_IDS.GOOGLE_PLACES,
  reducerMap: { 'google-places': googlePlacesSlice.reducer },
  workers: [placeByIdWatcher],
});
