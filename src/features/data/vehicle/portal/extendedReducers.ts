/*
 * Clears the DPF regeneration losses and sets or clears the selected row, all within
 * `othersLosses`. The reducers change that object in place, which works because Redux Toolkit
 * hands them a draft.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { VehicleSliceExtendedState } from '../state/vehicleSliceExtended';

/** Joined in the slice of `vehicleSliceExtended.ts`. */
export const portalReducers = {
  resetDPFRegenLoss({ othersLosses }: VehicleSliceExtendedState) {
    othersLosses.lossDueToDPFRegen = {};
  },
  setDPFRegenLossSelectedRow(
    { othersLosses }: VehicleSliceExtendedState,
    { payload }: PayloadAction<unknown>,
  ) {
    othersLosses.selectedRow = payload;
  },
  resetDPFRegenLossSelectedRow({ othersLosses }: VehicleSliceExtendedState) {
    othersLosses.selectedRow = null;
  },
};
