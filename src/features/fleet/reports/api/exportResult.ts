import { isShareDismissed } from '@/core/files/isShareDismissed';
import { isCancelled } from '@/core/http/client';

export type ExportResult = 'successful' | 'cancelled' | 'error';

/** Neither a logout nor a closed file picker is an error to tell the user of. */
export const toExportResult = (failure: unknown): ExportResult =>
  isCancelled(failure) || isShareDismissed(failure) ? 'cancelled' : 'error';
