import type { PayloadAction } from '@reduxjs/toolkit';
import type { FuelState, IgnoreAction } from '../state/fuel';

/** Joined in the slice of `fuel.ts`. */
export const portalReducers = {
  ignoreAlertAction(state: FuelState, { payload }: PayloadAction<IgnoreAction>) {
    state.ignoreAction = payload;
  },
};
