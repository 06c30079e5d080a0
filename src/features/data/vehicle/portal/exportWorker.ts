/*
 * Handles `exportVehicleAction` by requesting the mailed vehicle list and telling the user how it
 * went. The addresses come from the action's body, the camera and OBD filters from the store as it
 * is when the action is handled. Success shows a snackbar, then closes the export modal and
 * empties its data. A failure shows just a snackbar, so the modal keeps its state for another
 * attempt.
 */
import { latest } from '@/core/store/workers';
import {
  MODAL_CONSTANTS,
  setModalData,
  setModalState,
} from '@/features/services/uiState/modal/state/modalActions';
import { setSnackbarObj } from '@/features/services/uiState/state/snackbar';
import { SNACKBAR_SEVERITY, snackbarMessageGenerator } from '@/ui/controls/snackbarMessage';
import { exportVehiclesViaEmail } from './exportVehiclesViaEmail';
import { exportVehicleAction } from './reportActions';

/** For screens that tell the outcome themselves. */
export const VEHICLE_EXPORT_SUCCESS_MESSAGE =
  'Mail requiest raised successfully! You will recieve email shortly.';
export const VEHICLE_EXPORT_FAILED_MESSAGE = 'Some error occured. Please try again!';

export const exportVehicleSuccessSnackbarMessage = snackbarMessageGenerator({
  message: 'vehicle_export_success_message',
  autoHideDuration: 5000,
});

export const exportVehicleFailedSnackbarMessage = snackbarMessageGenerator({
  message: 'vehicle_export_failture_message',
  severity: SNACKBAR_SEVERITY.ERROR,
  autoHideDuration: 5000,
});

const LONGEST_SILENT_FIRST = [{ property: 'last_msg', isasc: true }];

/**
 * A filter that is not an array, such as one that was never set, counts as an empty list.
 */
const listOf = (filter: unknown): unknown[] => (Array.isArray(filter) ? filter : []);

export const exportWorker = latest(exportVehicleAction, async ({ body: emails }, { dispatch, getState }) => {
  const { filters } = getState();
  try {
    await exportVehiclesViaEmail({
      emails,
      sort: LONGEST_SILENT_FIRST,
      msort: LONGEST_SILENT_FIRST,
      deviceStatusExport: true,
      lastLoc: true,
      onlyOwner: true,
      drivers: true,
      sendEmail: true,
      cameraStatus: listOf(filters?.cameraFilters),
      connectionString: listOf(filters?.obdFilters),
    });
    dispatch(setSnackbarObj(exportVehicleSuccessSnackbarMessage));
    dispatch(setModalState(MODAL_CONSTANTS.EXPORT_VEHICLE_MODAL, { open: false }));
    dispatch(setModalData(MODAL_CONSTANTS.EXPORT_VEHICLE_MODAL, []));
  } catch {
    // The failure itself is dropped: the user sees the same message whatever went wrong.
    dispatch(setSnackbarObj(exportVehicleFailedSnackbarMessage));
  }
});
