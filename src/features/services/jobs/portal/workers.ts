import { buildConfig } from '@/core/env/buildConfig';
import { downloadFile } from '@/core/http/downloadFile';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { messageOf } from '@/core/http/failure';
import { executeJobAPI } from '@/core/shared/executeJob';
import { latest, type Run } from '@/core/store/workers';
import { setModalState } from '@/features/services/uiState/modal/state/modalActions';
import { type SnackbarState, setSnackbarObj } from '@/features/services/uiState/state/snackbar';
import type { ToastOptions } from '../types';
import * as actions from './jobExecuter';
import { jobPolling } from './jobPolling';
import { EMAIL_FAILED } from './outcomes';

type Job = ReturnType<typeof actions.executeJob>;

const defaultJobAccountId = buildConfig.DEFAULT_JOB_ACCOUNT_ID;

const EMAIL_MODAL = 'EXPORT_DEVICES_TO_EMAIL_MODAL';

const NOTICE: SnackbarState = {
  open: true,
  variant: 'filled',
  autoHideDuration: 3000,
  anchorOrigin: { vertical: 'top', horizontal: 'center' },
};

const wantsToast = (options: ToastOptions = {}) => Object.keys(options).length > 0;

function reportSuccess(job: Job, answer: ResponseEnvelope, { dispatch, getState }: Run) {
  const { saveResult, showSnackbar, toggleModal, toastOptions } = job;
  if (saveResult) dispatch(actions.emailReportSuccess(answer));
  if (showSnackbar) {
    const { msg, type } = getState().jobExecuter ?? {};
    dispatch(setSnackbarObj({ ...NOTICE, severity: type, message: msg }));
  }
  if (toggleModal) dispatch(setModalState(EMAIL_MODAL, { open: false }));
  if (wantsToast(toastOptions) && answer.status?.code === 200) {
    const message = toastOptions?.successMsg || 'Request is successful.';
    dispatch(setSnackbarObj({ ...toastOptions, open: true, message }));
  }
}

function reportFailure({ saveResult, showSnackbar, toastOptions }: Job, error: unknown, { dispatch }: Run) {
  const reason = messageOf(error);
  const notice = { open: true, severity: 'error', message: reason ?? EMAIL_FAILED.msg } as const;
  if (wantsToast(toastOptions)) {
    dispatch(
      setSnackbarObj({ ...toastOptions, ...notice, message: toastOptions?.errorMsg || notice.message }),
    );
  }
  if (saveResult) dispatch(actions.emailReportFailed(reason ?? error));
  if (showSnackbar) dispatch(setSnackbarObj({ ...NOTICE, ...notice }));
}

const emailReportHandler = latest(actions.executeJob, (job, run) => {
  const { body, noAccount } = job;
  const accountId = body.input.account_id || body.input.acc_id || defaultJobAccountId || undefined;
  return executeJobAPI({ body, accountId, noAccount }).then(
    (answer) => reportSuccess(job, answer, run),
    (error: unknown) => reportFailure(job, error, run),
  );
});

const executeJobAndDownload = latest(actions.excuteJobAndDownload, async ({ payload }, run) => {
  const { jobBody, fileName, responseType = 'xlsx' } = payload;
  const complete = (error?: unknown) =>
    run.dispatch(
      actions.setJobStatus({ jobId: run.getState().jobExecuter?.currentJobId, isCompleted: true, error }),
    );
  try {
    const address = await jobPolling({
      jobDefinition: jobBody,
      responseKey: 'download_link',
      responseType,
      getJobResultOnly: true,
    });
    if (run.isOver()) return;
    await downloadFile(String(address), { fileName });
    complete();
  } catch (error) {
    complete(error);
  }
});

const executeJobAndUpload = latest(actions.excuteJobAndUpload, ({ payload }, { dispatch }) =>
  executeJobAPI({ body: payload.jobBody, fileType: payload.fileType }).then(
    () => dispatch(actions.excuteJobAndUploadSuccess()),
    () => dispatch(actions.excuteJobAndUploadFailed()),
  ),
);

export const jobWorkers = [emailReportHandler, executeJobAndDownload, executeJobAndUpload];
