/*
 * Holds the state of one request for a vehicle's alert counts. The first action marks it as
 * loading and is also what the worker starts on; the worker then writes the outcome with the
 * second. The end of the session restores the initial state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { sessionEnded } from '@/core/store/sessionEnded';
import type { VehicleAlertCountQuery } from './alertRequests';

interface CountRequest {
  loading: boolean;
  errorMessage: string | null;
  /**
   * Null until an answer comes, undefined if the answer has no summary, and an empty object after
   * a failure.
   */
  data: Record<string, unknown> | null | undefined;
}

export interface VehicleAlertCountState {
  updateVehicleAlertLogCount: CountRequest;
}

const initialState: VehicleAlertCountState = {
  updateVehicleAlertLogCount: { loading: false, errorMessage: null, data: null },
};

const slice = createSlice({
  name: MODULE_IDS.ALERT_SLICE,
  initialState,
  reducers: {
    // The query is not stored; only the worker reads it.
    getVehicleAlertLogCountData(state, _: PayloadAction<VehicleAlertCountQuery>) {
      state.updateVehicleAlertLogCount = { loading: true, errorMessage: null, data: null };
    },
    updateVehicleAlertLogCount(state, { payload }: PayloadAction<CountRequest>) {
      // Replaces the whole record, so the payload must bring loading: false itself.
      state.updateVehicleAlertLogCount = payload;
    },
  },
  extraReducers: (builder) => builder.addCase(sessionEnded, () => initialState),
});

export const vehicleAlertCountReducer = slice.reducer;
export const { getVehicleAlertLogCountData, updateVehicleAlertLogCount } = slice.actions;
