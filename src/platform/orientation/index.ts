import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';
import type { LockOrientation } from './types';

const LOCKS = { portrait: OrientationLock.PORTRAIT_UP, landscape: OrientationLock.LANDSCAPE };

/** A device may refuse; the screen is then shown as it is held. */
export const lockOrientation: LockOrientation = (orientation) => {
  lockAsync(LOCKS[orientation]).catch(() => {});
  return () => void unlockAsync().catch(() => {});
};
