import { useEffect } from 'react';
import { lockOrientation } from '@/platform/orientation';
import type { Orientation } from '@/platform/orientation/types';

/** Holds the screen that way while the component is mounted; without an orientation it follows the phone. */
export function useOrientationLock(orientation: Orientation | undefined): void {
  useEffect(() => orientation && lockOrientation(orientation), [orientation]);
}
