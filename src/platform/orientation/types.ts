export type Orientation = 'portrait' | 'landscape';

/** Holds the screen that way until the answer is called. */
export type LockOrientation = (orientation: Orientation) => () => void;
