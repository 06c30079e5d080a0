/*
 * Tracks three independent requests: attaching a specification, detaching one, and loading the log
 * of both. Each has its own key, so one can be busy while another shows an error. The start
 * actions carry what the attachment workers need, and those workers answer with the success or
 * failure actions handled here.
 */
import { caseReducer, casesOf } from '@/core/store/caseReducer';
import { flatAction } from '@/core/store/flatAction';
import { DONE, failedWith, LOADING } from '../state/catalogues';
import type { Attachment, Fields } from '../types';

interface Progress {
  loading: boolean;
  error: boolean;
  errorMessage: string;
}

export interface AttachmentState {
  attachSpec?: Progress;
  detachSpec?: Progress;
  specAttachDetachLogs?: {
    logs: Fields[];
    /**
     * Set by a successful load, and null after a failure or a reset.
     */
    vId?: string | null;
    loading: boolean;
    loaded: boolean;
    error: unknown;
  };
}

/**
 * Attach and detach carry the same shape, which lets one worker factory read `body` from either.
 */
const withBody = (body: Attachment) => ({ body });

export const attachSpecAction = flatAction('spec/ATTACH_SPEC', withBody);
export const attachSpecSuccessAction = flatAction('spec/ATTACH_SPEC_SUCCESS');
export const attachSpecFailedAction = flatAction('spec/ATTACH_SPEC_FAILED', (error: string) => ({ error }));
const RESET_ATTACH_SPEC = 'spec/RESET_ATTACH_SPEC';

export const detachSpecAction = flatAction('spec/DETACH_SPEC', withBody);
export const detachSpecSuccessAction = flatAction('spec/DETACH_SPEC_SUCCESS');
/**
 * The default text applies only when the argument is undefined; an empty string would be kept.
 */
export const detachSpecFailedAction = flatAction(
  'spec/DETACH_SPEC_FAILED',
  (error: string = 'Somethng went wrong, Could not Detach Spec!') => ({ error }),
);

export const getSpecAttachDetachLogs = flatAction('GET_SPEC_ATTACH_DETACH_LOGS', (vId?: string) => ({ vId }));
export const getSpecAttachDetachLogsSuccess = flatAction(
  'GET_SPEC_ATTACH_DETACH_LOGS_SUCCESS',
  (specAttachDetachLogs: Fields[], vId?: string) => ({ specAttachDetachLogs, vId }),
);
export const getSpecAttachDetachLogsFailure = flatAction(
  'GET_SPEC_ATTACH_DETACH_LOGS_FAILURE',
  (error?: string) => ({ error }),
);
export const resetSpecAttachDetachLogs = flatAction('RESET_SPEC_ATTACH_DETACH_LOGS');

/**
 * Used after a success as well as after a reset, so the state alone does not tell the two apart.
 */
const IDLE: Progress = { loading: false, error: false, errorMessage: '' };
const BUSY: Progress = { ...IDLE, loading: true };
const refused = (errorMessage: string): Progress => ({ loading: false, error: true, errorMessage });
/**
 * Shared by failure and reset: both drop the logs and the vehicle id, and a reset passes null as
 * the error.
 */
const noLogs = (error: unknown) => ({ specAttachDetachLogs: { logs: [], vId: null, ...failedWith(error) } });

const on = casesOf<AttachmentState>();

/**
 * Each case returns just the key it replaces. Starting a log request empties the old logs at once,
 * so those of another vehicle are not shown while loading.
 */
export const attachmentReducer = caseReducer<AttachmentState>({}, [
  on(attachSpecAction, () => ({ attachSpec: BUSY })),
  on(attachSpecSuccessAction, () => ({ attachSpec: IDLE })),
  on(attachSpecFailedAction, (_, { error }) => ({ attachSpec: refused(error) })),
  on(flatAction(RESET_ATTACH_SPEC), () => ({ attachSpec: IDLE })),
  on(detachSpecAction, () => ({ detachSpec: BUSY })),
  on(detachSpecSuccessAction, () => ({ detachSpec: IDLE })),
  on(detachSpecFailedAction, (_, { error }) => ({ detachSpec: refused(error) })),
  on(getSpecAttachDetachLogs, () => ({ specAttachDetachLogs: { logs: [], ...LOADING } })),
  on(getSpecAttachDetachLogsSuccess, (_, { specAttachDetachLogs: logs, vId }) => ({
    specAttachDetachLogs: { logs, vId, ...DONE },
  })),
  on(getSpecAttachDetachLogsFailure, (_, { error }) => noLogs(error)),
  on(resetSpecAttachDetachLogs, () => noLogs(null)),
]);
