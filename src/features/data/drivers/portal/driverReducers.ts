/*
 * Provides the case reducers that `driverSlice.ts` spreads into its slice. A request's action
 * marks its part of the state as loading, and the workers in `driverSliceWorkers.ts` dispatch the
 * action that ends it. The slice's types are imported as types only, so at run time the dependency
 * runs one way, from the slice to here.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { DriverSliceState, DriversById, Progress, Update } from '../state/driverSlice';
import type { Assignment } from '../types';

export const IDLE: Progress = { loading: false, error: null, success: false };
const FETCHING = { loading: true, errorMessage: null };

/**
 * Builds the three steps for one key of the state. Each step replaces the whole progress, so no
 * error or success of an earlier try lingers.
 */
function progressOf(key: 'assignDriver' | 'unassignDriver') {
  return {
    init(state: DriverSliceState, _: PayloadAction<Assignment>) {
      state[key] = { ...IDLE, loading: true };
    },
    success(state: DriverSliceState) {
      state[key] = { ...IDLE, success: true };
    },
    failed(state: DriverSliceState, { payload }: PayloadAction<string>) {
      state[key] = { ...IDLE, error: payload };
    },
  };
}

const assign = progressOf('assignDriver');
const unassign = progressOf('unassignDriver');

/** Joined in the slice of `driverSlice.ts`. */
export const portalReducers = {
  getDriverScore(
    state: DriverSliceState,
    _: PayloadAction<{ startTime: number | string; endTime: number | string; vehicleId: string }>,
  ) {
    // The previous score goes at once, so it can't be taken for that of the vehicle now asked
    // about.
    state.updateDriverScore = { ...FETCHING, data: '' };
  },
  updateDriverScore(
    state: DriverSliceState,
    { payload: { loading = false, errorMessage = null, data } }: Update<number | ''>,
  ) {
    // What the payload leaves out counts as finished without error: `{ data: 72.5 }` alone ends
    // the loading.
    state.updateDriverScore = { loading, errorMessage, data };
  },
  fetchDriverDetailsForNearbyVehicleByIds(
    { updateDriverDetailsForNearbyVehicleByIds: nearby }: DriverSliceState,
    {
      payload,
    }: PayloadAction<{ driverIds: readonly string[]; getVehicleInfo?: boolean; data?: DriversById }>,
  ) {
    // `nearby` is an Immer draft and has to be changed in place; assigning to the variable would
    // leave the state as it was. Drivers already held stay while more are fetched.
    Object.assign(nearby, FETCHING, { data: { ...nearby.data, ...payload.data } });
  },
  updateDriverDetailsForNearbyVehicleByIds(
    { updateDriverDetailsForNearbyVehicleByIds: nearby }: DriverSliceState,
    { payload: { loading = false, errorMessage = null, data } }: Update<DriversById>,
  ) {
    // Merged by id, so a failure that brings an empty `data` removes no driver.
    Object.assign(nearby, { loading, errorMessage, data: { ...nearby.data, ...data } });
  },
  assignDriverInit: assign.init,
  assignDriverSuccess: assign.success,
  assignDriverFailed: assign.failed,
  unassignDriverInit: unassign.init,
  unassignDriverSuccess: unassign.success,
  unassignDriverFailed: unassign.failed,
};
