import { getAtPath } from '@/core/store/path';

/** Some phones report a share sheet that the user closed as a failure. */
export const isShareDismissed = (failure: unknown) =>
  getAtPath(failure, 'error.message') === 'PICKER_WAS_CANCELLED';
