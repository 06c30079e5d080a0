import type { PayloadAction } from '@reduxjs/toolkit';
import type { VehicleGeo, VehicleSliceState } from '../types/insights';
import type { VehicleListBody } from '../types/list';
import { insightCases } from './insightCases';
import { lossCases } from './lossCases';

/** Joined in the slice of `vehicleSlice.ts`. */
export const portalReducers = {
  ...insightCases,
  ...lossCases,
  setVehicleSummaryType(state: VehicleSliceState, { payload }: PayloadAction<string>) {
    state.vehicleSummaryType = payload;
  },
  triggerVehiclesReload(
    { reloadVehicles }: VehicleSliceState,
    _: PayloadAction<VehicleListBody | undefined>,
  ) {
    reloadVehicles.reloading = true;
  },
  resetReloadTimer({ reloadVehicles }: VehicleSliceState) {
    reloadVehicles.reloading = false;
    reloadVehicles.resetTimer += 1;
  },
  reloadVehiclesFailed(state: VehicleSliceState, { payload }: PayloadAction<unknown>) {
    state.reloadVehicles = {
      reloading: false,
      resetTimer: state.reloadVehicles.resetTimer + 1,
      error: payload,
    };
  },
  updateVehicleGeoLocation(state: VehicleSliceState, { payload }: PayloadAction<Partial<VehicleGeo>>) {
    const { speed = null, hd = null, loc = null, laststateTimestamp = null } = payload;
    state.vehicleGeoLocation.vehicleGeo = { speed, hd, loc, laststateTimestamp };
  },
  updateVehicleInitialLoc(
    state: VehicleSliceState,
    { payload: { lat, lng } }: PayloadAction<{ lat: number; lng: number }>,
  ) {
    state.vehicleGeoLocation.initialLoc = { lat, lng };
  },
};
