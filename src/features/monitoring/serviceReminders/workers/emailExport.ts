import { latest } from '@/core/store/workers';
import { emailExportJobAPI } from '../api/emailExport';
import { sendEmailExport, sendEmailExportFailure, sendEmailExportSuccess } from '../state/emailExport';

export const sendExportViaEmailSaga = latest(sendEmailExport, async ({ url }, { dispatch }) => {
  try {
    dispatch(sendEmailExportSuccess(await emailExportJobAPI(url)));
  } catch (failure) {
    dispatch(sendEmailExportFailure(failure));
  }
});
