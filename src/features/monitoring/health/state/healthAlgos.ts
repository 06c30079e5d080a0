/*
 * Holds the health answer of one vehicle at a time and, separately, the OBD data of a vehicle or
 * trip. A request action marks its part as loading, and the workers that listen for it report back
 * with an outcome action. `loaded` means that a request has ended, so it is also true after a
 * failure.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { MODULE_IDS } from '@/core/store/moduleIds';
import type { HealthAlgosRequest } from '../api/healthAlgos';
import type { HealthAlgosAnswer } from '../types';

interface Progress {
  loader: boolean;
  loaded: boolean;
  error: unknown;
}

export interface HealthAlgosState extends Progress {
  /** The last good answer about `vehicleId`. */
  holdAlgosData: HealthAlgosAnswer;
  vehicleId?: string;
  obdData: Progress & { data: unknown[]; tripId?: string | null };
}

interface ObdOutcome {
  obdData: unknown[];
  tripId?: string | null;
  error?: string | null;
}

/**
 * The vehicle's part counts as loading before the first request, while the OBD part starts idle.
 */
const initialState: HealthAlgosState = {
  holdAlgosData: {},
  loader: true,
  loaded: false,
  error: null,
  obdData: { loader: false, loaded: false, error: null, data: [] },
};

const LOADING = { loader: true, loaded: false };
const ANSWERED = { loader: false, loaded: true };

const slice = createSlice({
  name: MODULE_IDS.HEALTH_ALGOS,
  initialState,
  reducers: {
    getHealthAlgos(
      state,
      { payload: { vehicleId } }: PayloadAction<HealthAlgosRequest & { vehicleId: string }>,
    ) {
      // A refresh for the same vehicle keeps the old answer on show; for another vehicle it is
      // dropped at once, so that it can't pass for the new one's.
      if (vehicleId !== state.vehicleId) state.holdAlgosData = {};
      Object.assign(state, LOADING, { vehicleId });
    },
    getHealthAlgosSuccess(state, { payload }: PayloadAction<HealthAlgosAnswer>) {
      Object.assign(state, ANSWERED, { holdAlgosData: payload });
    },
    getHealthAlgosFailed(state, { payload }: PayloadAction<unknown>) {
      // Leaves `holdAlgosData` alone, so a failed refresh doesn't take away the last answer.
      Object.assign(state, ANSWERED, { error: payload });
    },
    getOBDDataForVehicleOrTrip(state, _: PayloadAction<{ vId?: string; tripId?: string }>) {
      state.obdData = { ...LOADING, data: [], error: null, tripId: null };
    },
    updateOBDDataForVehicleOrTrip(state, { payload: { obdData, tripId, error } }: PayloadAction<ObdOutcome>) {
      state.obdData = { ...ANSWERED, data: obdData, tripId, error };
    },
  },
});

export const healthAlgosReducer = slice.reducer;
export const {
  getHealthAlgos,
  getHealthAlgosSuccess,
  getHealthAlgosFailed,
  getOBDDataForVehicleOrTrip,
  updateOBDDataForVehicleOrTrip,
} = slice.actions;
