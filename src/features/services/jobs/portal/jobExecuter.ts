import type { ResponseEnvelope } from '@/core/http/envelope';
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { flatAction } from '@/core/store/flatAction';
import type { JobOptions, JobRequest, JobStatus, ToastOptions } from '../types';
import { EMAIL_FAILED, EMAIL_SENT } from './outcomes';

export interface JobExecuterState {
  /** Only a job with `saveResult` ends it. */
  loading?: boolean;
  success?: ResponseEnvelope;
  error?: unknown;
  msg?: string;
  type?: 'success' | 'error';
  currentJobId?: string;
  uploading?: boolean;
  isUploaded?: boolean;
  /** Each job's `JobStatus`. */
  [jobId: string]: unknown;
}

const withPayload = <Payload>(payload: Payload) => ({ payload });

export const executeJob = flatAction(
  'job-executer/EXECUTE_JOB',
  (body: JobRequest, saveResult?: boolean, extra?: JobOptions, toastOptions?: ToastOptions) => ({
    body,
    saveResult,
    toastOptions,
    ...extra,
  }),
);
export const setJobStatus = flatAction(
  'job-executer/SET_JOB_STATUS',
  withPayload<JobStatus & { jobId?: string }>,
);
export const emailReportSuccess = flatAction(
  'job-executer/EXECUTE_JOB_EMAIL_SUCCESS',
  withPayload<ResponseEnvelope>,
);
export const emailReportFailed = flatAction('job-executer/EXECUTE_JOB_EMAIL_FAILED', withPayload<unknown>);

// The operator's web portal shares these names, slips included.
export const excuteJobAndDownload = flatAction(
  'job-executer/EXECUTE_JOB_AND_DOWNLAOD',
  withPayload<{ jobBody: JobRequest; fileName?: string; responseType?: string }>,
);
export const excuteJobAndUpload = flatAction(
  'job-executer/EXECUTE_JOB_AND_UPLOAD',
  withPayload<{ jobBody: JobRequest; fileType?: string }>,
);
export const excuteJobAndUploadSuccess = flatAction('job-executer/EXECUTE_JOB_AND_UPLOAD_SUCCESS');
export const excuteJobAndUploadFailed = flatAction('job-executer/EXECUTE_JOB_AND_UPLOAD_FAILED');

const on = casesOf<JobExecuterState>();

export const jobExecuterReducer = caseReducer<JobExecuterState>({}, [
  on(executeJob, () => ({ loading: true })),
  on(emailReportSuccess, (_, { payload }) => ({ ...EMAIL_SENT, success: payload, loading: false })),
  on(emailReportFailed, (_, { payload }) => ({ ...EMAIL_FAILED, error: payload, loading: false })),
  on(setJobStatus, (_, { payload: { jobId, isCompleted, error } }) => ({
    currentJobId: jobId,
    [String(jobId)]: { isCompleted, error },
  })),
  on(excuteJobAndUpload, () => ({ uploading: true })),
  on(excuteJobAndUploadSuccess, () => ({ uploading: false, isUploaded: true })),
  on(excuteJobAndUploadFailed, () => ({ uploading: false, isUploaded: false })),
]);
