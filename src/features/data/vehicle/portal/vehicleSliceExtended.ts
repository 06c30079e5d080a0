import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { MODULE_IDS } from '@/core/store/moduleIds';
import type { Amount, LossRow, Outcome, Result } from '../types/insights';

interface RegenerationLoss {
  excessFuel?: Amount;
}

export interface VehicleSliceExtendedState {
  vehicleSummaryLossDueToBadHealth: { badHealthDetails: Result<LossRow[]> };
  othersLosses: Outcome & {
    /** Of every regeneration loss that was fetched; nothing sets it back. */
    total: number | null;
    lossDueToDPFRegen: RegenerationLoss;
    selectedRow: unknown;
  };
}

export const initialSliceState: VehicleSliceExtendedState = {
  vehicleSummaryLossDueToBadHealth: { badHealthDetails: { data: [], loading: false, errorMessage: null } },
  othersLosses: { total: null, lossDueToDPFRegen: {}, loading: false, errorMessage: null, selectedRow: null },
};

function fail(outcome: Outcome, message: string) {
  outcome.loading = false;
  outcome.errorMessage = message;
}

/** The two detail views of lost fuel. */
const slice = createSlice({
  name: MODULE_IDS.VEHICLE_SLICE_EXTENDED,
  initialState: initialSliceState,
  reducers: {
    resetDPFRegenLoss({ othersLosses }) {
      othersLosses.lossDueToDPFRegen = {};
    },
    setDPFRegenLossSelectedRow({ othersLosses }, { payload }: PayloadAction<unknown>) {
      othersLosses.selectedRow = payload;
    },
    resetDPFRegenLossSelectedRow({ othersLosses }) {
      othersLosses.selectedRow = null;
    },
    getVehicleSummaryBadHelathDetails({ vehicleSummaryLossDueToBadHealth: view }) {
      view.badHealthDetails.loading = true;
    },
    getVehicleSummaryBadHelathDetailsSuccess(
      { vehicleSummaryLossDueToBadHealth: view },
      { payload }: PayloadAction<LossRow[]>,
    ) {
      view.badHealthDetails = { data: payload, loading: false, errorMessage: null };
    },
    getVehicleSummaryBadHelathDetailsFailure(
      { vehicleSummaryLossDueToBadHealth: view },
      { payload }: PayloadAction<string>,
    ) {
      fail(view.badHealthDetails, payload);
    },

    getDPFRegenLoss({ othersLosses }, _: PayloadAction<{ start?: number; end?: number } | undefined>) {
      othersLosses.loading = true;
    },
    getDPFRegenLossSuccess({ othersLosses }, { payload }: PayloadAction<RegenerationLoss>) {
      othersLosses.loading = false;
      othersLosses.lossDueToDPFRegen = payload;
      othersLosses.total = (othersLosses.total ?? 0) + Number(payload.excessFuel ?? 0);
    },
    getDPFRegenLossFailure({ othersLosses }, { payload }: PayloadAction<string>) {
      fail(othersLosses, payload);
    },
  },
});

export const vehicleSliceExtended = slice.reducer;
export const {
  getVehicleSummaryBadHelathDetails,
  getVehicleSummaryBadHelathDetailsSuccess,
  getVehicleSummaryBadHelathDetailsFailure,
  getDPFRegenLoss,
  getDPFRegenLossSuccess,
  getDPFRegenLossFailure,
  resetDPFRegenLoss,
  setDPFRegenLossSelectedRow,
  resetDPFRegenLossSelectedRow,
} = slice.actions;
