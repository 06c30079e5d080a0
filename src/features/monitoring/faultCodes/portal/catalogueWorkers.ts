/*
 * Runs the requests behind the catalogue of descriptions and turns their outcomes into actions.
 * Loading a page normalises the records into a list of ids and a lookup by id. Creating and
 * updating go through `save`, which reports the result to the user and, on success, asks for the
 * catalogue again, so that the loading worker brings in the stored state. The list of undescribed
 * vehicles is handled apart from these and reports to the slice in `dtcInfoSlice.ts`.
 */
import type { Action } from '@reduxjs/toolkit';
import { latest, type Run } from '@/core/store/workers';
import { failed, failureText } from '@/features/data/vehicle/failureText';
import { setModalState } from '@/features/services/uiState/modal/state/modalActions';
import { setSnackbarObj } from '@/features/services/uiState/state/snackbar';
import { type SnackbarObj, snackbarMessageGenerator } from '@/ui/controls/snackbarMessage';
import * as actions from './actions';
import { DTC_INFO_MODEL } from './catalogueOptions';
import {
  createDtcInfoAPI,
  getAllDtcsAPI,
  getNoInfoDtcVehiclesAPI,
  updateDtcInfoAPI,
} from './catalogueRequests';
import { fetchNoDtcVehiclesData, updateNoDtcVehiclesData } from './dtcInfoSlice';

const ERROR_MESSAGE_FOR_FETCHING_NO_INFO_DTC = 'error occured while fetching no dtc vehicle list.';

/**
 * What differs between creating and updating. The success action carries no data and is built
 * once, while `fail` is a creator because it needs the failure of that run.
 */
interface Outcomes {
  success: Action;
  successText: string;
  fail: (failure: unknown) => Action;
  failureText: string;
}

const CREATED: Outcomes = {
  success: actions.createDtcsSuccess(),
  successText: 'DTC code added successfully.',
  fail: actions.createDtcsFailed,
  failureText: 'Error occured while adding DTC code.',
};

const UPDATED: Outcomes = {
  success: actions.updateDtcsInfoSuccess(),
  successText: 'DTC code updated successfully.',
  fail: actions.updateDtcsInfoFailed,
  failureText: 'Error occured while updating DTC code.',
};

const tell = (severity: SnackbarObj['severity'], message: string) =>
  setSnackbarObj(
    snackbarMessageGenerator({
      severity,
      message,
      autoHideDuration: 5000,
      anchorOrigin: { vertical: 'top', horizontal: 'center' },
    }),
  );

/**
 * The request is already under way when it is passed in; this only waits for it. Success ends the
 * loading state, shows the message, closes the modal and reloads the list, in that order. On
 * failure the modal is not closed from here, and the list is not reloaded.
 */
async function save(request: Promise<unknown>, outcomes: Outcomes, { dispatch, getState }: Run) {
  // Read before the wait, so the reload returns to the page that was held when the save began.
  // With no paging held, it asks for `pnum` 0 and `psize` 10.
  const paging = getState().dtcs?.allDtcs.paging;
  try {
    await request;
    dispatch(outcomes.success);
    dispatch(tell('success', outcomes.successText));
    dispatch(setModalState(DTC_INFO_MODEL, { open: false }));
    dispatch(actions.getAllDtcs({ pnum: paging?.pnum || 0, psize: paging?.psize || 10 }));
  } catch (failure) {
    dispatch(outcomes.fail(failure));
    dispatch(tell('error', failureText(failure, outcomes.failureText)));
  }
}

/** The upkeep of the descriptions. */
export const catalogueWorkers = [
  latest(actions.getAllDtcs, async ({ pnum, psize }, { dispatch, getState, signal }) => {
    // Filters come from the store and not from the action, so the reload after a save, which gives
    // only paging, still applies them.
    const filters = getState().filters?.dtcsFilters;
    try {
      const { dtcs = [], ...page } = await getAllDtcsAPI({ pnum, psize, filters }, signal);
      // The ids keep the order of the answer, which the lookup can't: objects list integer-like
      // keys in ascending order. Records 12 and 5 give the ids "12", "5", but the lookup
      // enumerates "5" first. If an id came twice, the lookup would hold the later record.
      const ids = dtcs.map(({ id }) => String(id));
      const hashed_dtcs = Object.fromEntries(dtcs.map((record) => [String(record.id), record]));
      dispatch(actions.getAllDtcsSuccess({ ...page, ids, dtcs: ids, hashed_dtcs }));
    } catch (failure) {
      dispatch(actions.getAllDtcsFailed(failure));
    }
  }),

  latest(actions.createDtcs, ({ dtcs }, run) => save(createDtcInfoAPI({ dtcs: [dtcs] }), CREATED, run)),
  latest(actions.updateDtcsInfo, ({ dtcs }, run) => save(updateDtcInfoAPI({ dtcs }), UPDATED, run)),

  latest(fetchNoDtcVehiclesData, async ({ payload }, { dispatch, signal }) => {
    try {
      // An answer without `paging` leaves these four fields undefined, and the reducer then fills
      // in its defaults instead of failing here.
      const { vehicles, paging: { total, isLastPage, pnum, psize } = {} } = await getNoInfoDtcVehiclesAPI(
        payload,
        signal,
      );
      dispatch(
        updateNoDtcVehiclesData({ errorMessage: null, data: vehicles, total, isLastPage, pnum, psize }),
      );
    } catch (failure) {
      dispatch(updateNoDtcVehiclesData(failed(failure, ERROR_MESSAGE_FOR_FETCHING_NO_INFO_DTC)));
    }
  }),
];
