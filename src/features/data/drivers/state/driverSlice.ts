import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { DriverRecord } from '@/core/records/driver';
import { MODULE_IDS } from '@/core/store/moduleIds';
import type { Assignment } from '../types';

interface Fetched<Data> {
  loading: boolean;
  errorMessage: string | null;
  data: Data;
}

interface Progress {
  loading: boolean;
  error: string | null;
  success: boolean;
}

type DriversById = Record<string, DriverRecord>;
type Update<Data> = PayloadAction<Partial<Fetched<Data>> & { data: Data }>;

export interface DriverSliceState {
  /** The one whom the alert on screen shows. */
  currentDriver?: DriverRecord;
  updateDriverDetailsForNearbyVehicleByIds: Fetched<DriversById>;
  /** An empty text while no score is known. */
  updateDriverScore: Fetched<number | ''>;
  unassignDriver: Progress;
  assignDriver: Progress;
}

const IDLE: Progress = { loading: false, error: null, success: false };
const FETCHING = { loading: true, errorMessage: null };

export const initialSliceState: DriverSliceState = {
  updateDriverDetailsForNearbyVehicleByIds: { loading: false, errorMessage: null, data: {} },
  updateDriverScore: { loading: false, errorMessage: null, data: '' },
  unassignDriver: IDLE,
  assignDriver: IDLE,
};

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

const slice = createSlice({
  name: MODULE_IDS.DRIVER_SLICE,
  initialState: initialSliceState,
  reducers: {
    setCurrentDriver(state, { payload }: PayloadAction<DriverRecord | undefined>) {
      state.currentDriver = payload;
    },
    getDriverScore(
      state,
      _: PayloadAction<{ startTime: number | string; endTime: number | string; vehicleId: string }>,
    ) {
      state.updateDriverScore = { ...FETCHING, data: '' };
    },
    updateDriverScore(
      state,
      { payload: { loading = false, errorMessage = null, data } }: Update<number | ''>,
    ) {
      state.updateDriverScore = { loading, errorMessage, data };
    },
    fetchDriverDetailsForNearbyVehicleByIds(
      { updateDriverDetailsForNearbyVehicleByIds: nearby },
      {
        payload,
      }: PayloadAction<{ driverIds: readonly string[]; getVehicleInfo?: boolean; data?: DriversById }>,
    ) {
      Object.assign(nearby, FETCHING, { data: { ...nearby.data, ...payload.data } });
    },
    updateDriverDetailsForNearbyVehicleByIds(
      { updateDriverDetailsForNearbyVehicleByIds: nearby },
      { payload: { loading = false, errorMessage = null, data } }: Update<DriversById>,
    ) {
      Object.assign(nearby, { loading, errorMessage, data: { ...nearby.data, ...data } });
    },
    assignDriverInit: assign.init,
    assignDriverSuccess: assign.success,
    assignDriverFailed: assign.failed,
    unassignDriverInit: unassign.init,
    unassignDriverSuccess: unassign.success,
    unassignDriverFailed: unassign.failed,
  },
});

export const driverSliceReducer = slice.reducer;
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
