/*
 * Creates the slice for the drivers of nearby vehicles, a vehicle's score and the progress of
 * assigning and unassigning. Apart from `setCurrentDriver`, its reducers come from
 * `portalReducers`. The workers in `driverSliceWorkers.ts` react to the starting actions exported
 * here and dispatch the others as answers.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { DriverRecord } from '@/core/records/driver';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { IDLE, portalReducers } from '../portal/driverReducers';

interface Fetched<Data> {
  loading: boolean;
  errorMessage: string | null;
  data: Data;
}

/**
 * No reducer of the slice goes back to idle, so `success` or `error` stays until the next request
 * of its kind starts.
 */
export interface Progress {
  loading: boolean;
  error: string | null;
  success: boolean;
}

export type DriversById = Record<string, DriverRecord>;
/**
 * Only `data` is required; the reducers read a missing `loading` as false and a missing
 * `errorMessage` as null.
 */
export type Update<Data> = PayloadAction<Partial<Fetched<Data>> & { data: Data }>;

export interface DriverSliceState {
  /** The one whom the alert on screen shows. */
  currentDriver?: DriverRecord;
  updateDriverDetailsForNearbyVehicleByIds: Fetched<DriversById>;
  /** An empty text while no score is known. */
  updateDriverScore: Fetched<number | ''>;
  unassignDriver: Progress;
  assignDriver: Progress;
}

export const initialSliceState: DriverSliceState = {
  updateDriverDetailsForNearbyVehicleByIds: { loading: false, errorMessage: null, data: {} },
  updateDriverScore: { loading: false, errorMessage: null, data: '' },
  unassignDriver: IDLE,
  assignDriver: IDLE,
};
const slice = createSlice({
  name: MODULE_IDS.DRIVER_SLICE,
  initialState: initialSliceState,
  reducers: {
    ...portalReducers,
    setCurrentDriver(state, { payload }: PayloadAction<DriverRecord | undefined>) {
      state.currentDriver = payload;
    },
  },
});

export const driverSliceReducer = slice.reducer;
/**
 * Redux Toolkit derives these names and the action types from the reducers' keys, so renaming a
 * key in `portalReducers` changes both.
 */
export const {
  setCurrentDriver,
  getDriverScore,
  updateDriverScore,
  fetchDriverDetailsForNearbyVehicleByIds,
  updateDriverDetailsForNearbyVehicleByIds,
  assignDriverInit,
  assignDriverSuccess,
  assignDriverFailed,
  unassignDriverInit,
  unassignDriverSuccess,
  unassignDriverFailed,
} = slice.actions;
