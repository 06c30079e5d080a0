/*
 * Carries out attach and detach requests and loads the log of such changes. Both changes follow
 * one path built by `changeWorker`: send the request, record success, close the dialog, show a
 * message, then ask for the vehicle list again. They differ only in the settings passed in. The
 * log worker stands apart and merely turns an answer into a success or failure action.
 */
import type { Action } from '@reduxjs/toolkit';
import { asFailure } from '@/core/http/failure';
import { latest } from '@/core/store/workers';
import {
  MODAL_CONSTANTS,
  setModalData,
  setModalState,
} from '@/features/services/uiState/modal/state/modalActions';
import { setSnackbarObj } from '@/features/services/uiState/state/snackbar';
import { type SnackbarObj, snackbarMessageGenerator } from '@/ui/controls/snackbarMessage';
import type { Attachment } from '../types';
import * as actions from './attachmentState';
import { getVehicleSpecList } from './attachSpecSlice';
import { attachSpec, detachSpec } from './changes';
import { getSpecAttachDetachLogsAPI } from './reports';

const TRY_AGAIN = 'Some error occured, Please try again!';

const attachSpecSuccessSnackbar = snackbarMessageGenerator({ message: 'Spec Attached Successfully!' });
const detachSpecSuccessSnackbar = snackbarMessageGenerator({ message: 'Spec Detached Successfully!' });
const attachSpecErrorSnackbar = snackbarMessageGenerator({ message: TRY_AGAIN, severity: 'error' });
const detachSpecErrorSnackbar = attachSpecErrorSnackbar;

interface Change {
  request: typeof attachSpec;
  modalId: string;
  success: () => Action;
  failed: (failure: unknown) => Action;
  successSnackbar: SnackbarObj;
  errorSnackbar: SnackbarObj;
}

/**
 * Any start action will do as long as it carries an attachment in `body`, which goes to the
 * request unchanged.
 */
const changeWorker = <Start extends Action & { body: Attachment }>(
  start: { match: (action: Action) => action is Start },
  { request, modalId, success, failed, successSnackbar, errorSnackbar }: Change,
) =>
  latest(start, async ({ body }, { dispatch, getState }) => {
    // Read before the request is sent, so the later reload asks for the page that was current when
    // the change began. Without `attachSpec` state both values are undefined.
    const { pnum, psize } = getState().attachSpec?.paging ?? {};
    try {
      await request(body);
      dispatch(success());
      // The dialog is closed before its data is emptied, so it is not left open with nothing to
      // show.
      dispatch(setModalState(modalId, { open: false }));
      dispatch(setModalData(modalId, {}));
      dispatch(setSnackbarObj(successSnackbar));
      const sorting = [{ property: 'tag', isasc: true }];
      dispatch(
        getVehicleSpecList({ pnum, psize, obd: true, status: '*', specs: true, lastLoc: false, sorting }),
      );
    } catch (failure) {
      // The dialog and its data are left alone here, and no reload follows.
      dispatch(failed(failure));
      dispatch(setSnackbarObj(errorSnackbar));
    }
  });

export const attachSpecSaga = changeWorker(actions.attachSpecAction, {
  request: attachSpec,
  modalId: MODAL_CONSTANTS.ATTACH_SPEC,
  success: actions.attachSpecSuccessAction,
  // The failure itself is ignored; the user gets the fixed text.
  failed: () => actions.attachSpecFailedAction(TRY_AGAIN),
  successSnackbar: attachSpecSuccessSnackbar,
  errorSnackbar: attachSpecErrorSnackbar,
});

export const detachSpecSaga = changeWorker(actions.detachSpecAction, {
  request: detachSpec,
  modalId: MODAL_CONSTANTS.DETACH_SPEC,
  success: actions.detachSpecSuccessAction,
  // Prefers the `err` text of the failure; a missing or empty one gives way to the general
  // sentence.
  failed: (failure) =>
    actions.detachSpecFailedAction(
      asFailure<{ err: string }>(failure).err || 'Some Error occured. Please try again later!',
    ),
  successSnackbar: detachSpecSuccessSnackbar,
  errorSnackbar: detachSpecErrorSnackbar,
});

export const getSpecAttachDetachLogsSaga = latest(
  actions.getSpecAttachDetachLogs,
  async ({ vId }, { dispatch, signal }) => {
    try {
      const logs = (await getSpecAttachDetachLogsAPI(vId, signal)).result?.logs;
      // An answer without logs counts as a failure and goes to the catch below. An empty array
      // passes, since it is truthy.
      if (!logs) throw new Error(`unable to load specification attach detach logs for vehicle ${vId}`);
      dispatch(actions.getSpecAttachDetachLogsSuccess(logs, vId));
    } catch (failure) {
      dispatch(actions.getSpecAttachDetachLogsFailure(asFailure(failure).message));
    }
  },
);
