import { isCancelled } from '@/core/http/client';
import { getAtPath } from '@/core/store/path';

export type ExportResult = 'successful' | 'cancelled' | 'error';

/** Neither a logout nor a closed file picker is an error to tell the user of. */
export const toExportResult = (failure: unknown): ExportResult =>
  isCancelled(failure) || getAtPath(failure, 'error.message') === 'PICKER_WAS_CANCELLED'
    ? 'cancelled'
    : 'error';
