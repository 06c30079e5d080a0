import type { LockOrientation } from './types';

/** A browser can't be turned. The wish is written on the page, for the frame around it and for journeys. */
export const lockOrientation: LockOrientation = (orientation) => {
  const { dataset } = document.documentElement;
  dataset.orientation = orientation;
  return () => void delete dataset.orientation;
};
