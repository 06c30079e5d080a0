/*
 * Provides the reducer that merges given filters into those of the undescribed vehicles; filters
 * that the payload lacks keep their values.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { DtcInfoSliceState } from '../state/dtcInfoSlice';

/** Joined in the slice of `dtcInfoSlice.ts`. */
export const portalReducers = {
  updateNoDtcVehiclesFilters(
    state: DtcInfoSliceState,
    { payload }: PayloadAction<Partial<DtcInfoSliceState['noInfoDtcVehiclesFilters']>>,
  ) {
    Object.assign(state.noInfoDtcVehiclesFilters, payload);
  },
};
