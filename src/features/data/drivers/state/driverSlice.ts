import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { DriverRecord } from '@/core/records/driver';
import { MODULE_IDS } from '@/core/store/moduleIds';

export interface DriverSliceState {
  /** The one whom the alert on screen shows. */
  currentDriver?: DriverRecord;
}

const initialState: DriverSliceState = {};

const slice = createSlice({
  name: MODULE_IDS.DRIVER_SLICE,
  initialState,
  reducers: {
    setCurrentDriver(state, { payload }: PayloadAction<DriverRecord | undefined>) {
      state.currentDriver = payload;
    },
  },
});

export const driverSliceReducer = slice.reducer;
export const { setCurrentDriver } = slice.actions;
