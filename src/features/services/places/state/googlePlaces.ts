import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { PlaceRecord, PlaceRequest } from '../types';

export interface PlacesState {
  hashedPlaces: Record<string, PlaceRecord>;
  placeLoading: boolean;
  placeLoaded: boolean;
}

const initialState: PlacesState = { hashedPlaces: {}, placeLoading: false, placeLoaded: false };

export const googlePlacesSlice = createSlice({
  // Its action types begin with this very word.
  name: 'sliceName',
  initialState,
  reducers: {
    getPlaceById(state, _action: PayloadAction<PlaceRequest>) {
      state.placeLoaded = false;
      state.placeLoading = true;
    },
    getPlaceByIdSuccess(state, { payload: place }: PayloadAction<PlaceRecord | undefined>) {
      state.placeLoaded = true;
      state.placeLoading = false;
      if (place) state.hashedPlaces[place.placeId] = place;
    },
    getPlaceByIdFailed(state, _action: PayloadAction<unknown>) {
      state.placeLoaded = false;
      state.placeLoading = false;
    },
  },
});

export const { getPlaceById, getPlaceByIdSuccess, getPlaceByIdFailed } = googlePlacesSlice.actions;
