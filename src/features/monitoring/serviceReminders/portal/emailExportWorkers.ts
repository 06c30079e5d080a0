/*
 * Starts the email export job for the requested address, then dispatches success with the job's id
 * or failure with whatever was thrown.
 */
import { latest } from '@/core/store/workers';
import { emailExportJobAPI } from './emailExportRequests';
import { sendEmailExport, sendEmailExportFailure, sendEmailExportSuccess } from './emailExportState';

export const sendExportViaEmailSaga = latest(sendEmailExport, async ({ url }, { dispatch }) => {
  try {
    dispatch(sendEmailExportSuccess(await emailExportJobAPI(url)));
  } catch (failure) {
    dispatch(sendEmailExportFailure(failure));
  }
});
