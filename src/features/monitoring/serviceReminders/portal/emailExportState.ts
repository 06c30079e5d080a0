/*
 * Defines the actions and reducer cases for sending an export by email, all kept under
 * reminderExport. A request moves from sending to either sent with a job id or an error text.
 */
import { asFailure } from '@/core/http/failure';
import { failureAction, flatAction } from '@/core/store/flatAction';
import { within } from '../state/cases';

export const showExportModal = flatAction('servicereminders/SHOW_EXPORT_MODAL');
export const sendEmailExport = flatAction('servicereminders/SEND_EMAIL_EXPORT', (url: string) => ({ url }));
export const sendEmailExportSuccess = flatAction(
  'servicereminders/SEND_EMAIL_EXPORT_SUCCESS',
  (result: string) => ({ result }),
);
export const sendEmailExportFailure = failureAction('servicereminders/SEND_EMAIL_EXPORT_FAILURE');

const on = within('reminderExport');
/**
 * Spread first in the request cases, so that no job id or error of an earlier request outlives a
 * new one.
 */
const UNSENT = { sending: false, sent: false, error: null, job_id: null };

export const exportCases = [
  on(showExportModal, (held) => ({ showExportModal: !held.showExportModal })),
  on(sendEmailExport, () => ({ ...UNSENT, sending: true })),
  on(sendEmailExportSuccess, (_, { result }) => ({ ...UNSENT, sent: true, job_id: result })),
  on(sendEmailExportFailure, (_, { error }) => ({ ...UNSENT, error: asFailure(error).message })),
];
