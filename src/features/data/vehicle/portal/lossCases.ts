/*
 * Holds the reducers for `vehicleSummaryLossDetails`: the summary, the total, three paged lists
 * and what is opened or selected in them. Each fetch starts with a request case that marks its
 * part as pending and ends with a success or failure case. The lists share one set of cases, bound
 * to a list by its kind, and their pages pile up until a reset. The cases change the draft that
 * Redux Toolkit hands them and return nothing.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type {
  Losses,
  LossRow,
  LossRows,
  LossState,
  LossSummaryRequest,
  VehicleSliceState as State,
} from '@/features/data/vehicle/types/insights';
import { CLOSED_VIEW, NO_LOSSES, NO_ROWS, PENDING, SETTLED } from '../state/initialSliceState';

/** The four cases of one list of loss details. */
function casesOfPage(kind: keyof LossState['lossDetails']) {
  const pageOf = (state: State) => state.vehicleSummaryLossDetails.lossDetails[kind];
  return {
    // `void` matters: Immer throws when a case both changes its draft and returns something else,
    // and `Object.assign` returns the nested page.
    request: (state: State) => void Object.assign(pageOf(state), PENDING),
    // Adds the rows behind those held: 10 held and 10 fetched make 20. Rows for another order or
    // period need a reset first, or they land behind the old ones.
    success(state: State, { payload: { data, pnum, isLastPage, totalCount } }: PayloadAction<LossRows>) {
      const page = pageOf(state);
      Object.assign(page, SETTLED, { data: [...page.data, ...data], pnum, isLastPage, totalCount });
    },
    // Leaves the rows and `pnum` as they were, so the next request asks for the same page again.
    failure: (state: State, { payload }: PayloadAction<string>) =>
      void Object.assign(pageOf(state), { loading: false, errorMessage: payload }),
    reset: (state: State) => void Object.assign(pageOf(state), SETTLED, NO_ROWS),
  };
}

const idling = casesOfPage('idling');
const theft = casesOfPage('theft');
const badHealth = casesOfPage('badHealth');

/** The vehicle slice's cases about lost fuel. */
export const lossCases = {
  getVehicleSummaryLossDetails(state: State, _: PayloadAction<LossSummaryRequest>) {
    Object.assign(state.vehicleSummaryLossDetails, PENDING);
  },
  getVehicleSummaryLossDetailsSuccess(state: State, { payload }: PayloadAction<{ data: Losses }>) {
    Object.assign(state.vehicleSummaryLossDetails, SETTLED, { data: payload.data });
  },
  // Clears the total alone; the amounts by cause stay from the last success.
  getVehicleSummaryLossDetailsFailure(
    { vehicleSummaryLossDetails: summary }: State,
    { payload }: PayloadAction<string>,
  ) {
    summary.loading = false;
    summary.errorMessage = payload;
    summary.data.totalLoss = null;
  },

  getVehicleLossDetailsForIdling: idling.request,
  getVehicleLossDetailsForIdlingSuccess: idling.success,
  getVehicleLossDetailsForIdlingFailure: idling.failure,
  resetLossDetailsForIdling: idling.reset,
  getVehicleLossDetailsForTheft: theft.request,
  getVehicleLossDetailsForTheftSuccess: theft.success,
  getVehicleLossDetailsForTheftFailure: theft.failure,
  resetLossDetailsForTheft: theft.reset,
  getVehicleLossDetailsForBadHealth: badHealth.request,
  getVehicleLossDetailsForBadHealthSuccess: badHealth.success,
  getVehicleLossDetailsForBadHealthFailure: badHealth.failure,
  resetLossDetailsForBadHealth: badHealth.reset,
  resetVehicleLossDetails(state: State) {
    for (const page of Object.values(state.vehicleSummaryLossDetails.lossDetails))
      Object.assign(page, NO_ROWS);
  },

  setSelectedRow(state: State, { payload }: PayloadAction<LossRow>) {
    state.vehicleSummaryLossDetails.selectedRow = { row: payload, isSingleRowSelected: true };
  },
  resetSelectedRow(state: State) {
    state.vehicleSummaryLossDetails.selectedRow = { row: null, isSingleRowSelected: false };
  },
  setBadHealthDetailsView(state: State, { payload }: PayloadAction<LossRow & { id: string }>) {
    Object.assign(state.vehicleSummaryLossDetails.lossDetails.badHealth.detailsView, {
      isOpen: true,
      row: payload,
    });
  },
  resetBadHealthDetailsView(state: State) {
    state.vehicleSummaryLossDetails.lossDetails.badHealth.detailsView = CLOSED_VIEW;
  },

  // Drops the old amounts at once, so they can't be read as the new period's while the request
  // runs.
  getTotalVehicleLoss(state: State) {
    state.vehicleSummaryLossDetails.totalLoss = { ...PENDING, ...NO_LOSSES };
  },
  getTotalVehicleLossSuccess(state: State, { payload }: PayloadAction<Losses>) {
    state.vehicleSummaryLossDetails.totalLoss = { ...payload, ...SETTLED };
  },
  getTotalVehicleLossFailure(state: State, { payload }: PayloadAction<string>) {
    state.vehicleSummaryLossDetails.totalLoss = { ...NO_LOSSES, loading: false, errorMessage: payload };
  },
};
