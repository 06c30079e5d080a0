import type { LockOrientation } from './types';

/** A browser turns only a page that fills the screen. */
export const lockOrientation: LockOrientation = () => () => {};
