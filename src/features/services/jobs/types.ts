import type { ResponseEnvelope } from '@/core/http/envelope';
import type { JobDefinition } from '@/core/shared/executeJob';
import type { SnackbarObj } from '@/ui/controls/snackbarMessage';

export interface JobRequest extends JobDefinition {
  /** The job's name, such as "cancel_subscription". */
  tag: string;
  input: { account_id?: string; acc_id?: string; [parameter: string]: unknown };
}

/** The first element holds the job's id or, once it is done, its outputs by key. */
export type JobAnswer = ResponseEnvelope<Record<string, string | null | undefined>[]>;

export interface JobStatus {
  isCompleted: boolean;
  error?: unknown;
}

export interface ToastOptions extends Partial<SnackbarObj> {
  successMsg?: string;
  errorMsg?: string;
}

export interface JobOptions {
  showSnackbar?: boolean;
  /** Closes the modal of the export by e-mail. */
  toggleModal?: boolean;
  /** The job belongs to no account. */
  noAccount?: boolean;
}
