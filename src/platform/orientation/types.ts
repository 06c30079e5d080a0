/** Holds the screen that way until the answer is called. */
export type LockOrientation = (orientation: 'portrait' | 'landscape') => () => void;
