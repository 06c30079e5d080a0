import { ASSETS_URL } from '@/core/env/constants';
import type { Facing } from '@/platform/camera/types';

export type Position = 'center' | 'right' | 'left';

export const POSITIONS: readonly Position[] = ['center', 'right', 'left'];

/** It points to the right. */
export const ARROW_GIF_URL = `${ASSETS_URL}quelmar/face-orientations/arrow-right.gif`;

const FEEDBACK_MESSAGE = 'Look in center';

const OUTPUTS: Record<Position, string> = {
  center: 'Center Profile Completed',
  right: 'Right Profile Completed',
  left: 'Left Profile Completed',
};

/** The pose is taken again only when the head comes back to it. */
export const getFailureMessage = (position: Position) =>
  `Couldn't save the ${position} profile. Please turn the head away, then back again`;

/** Before any frame, after the first and after the second. Who turns to their own left shows the "right" profile. */
const INSTRUCTIONS: Record<Facing, readonly string[]> = {
  front: [FEEDBACK_MESSAGE, 'Slowly tilt your face to the left', 'Slowly tilt your face to the right'],
  back: [
    'Ask the driver to look in center',
    'Ask the driver to slowly tilt face to the left',
    'Ask the driver to slowly tilt face to the right',
  ],
};

export const getPositionFromIndex = (frameIndex: number) => POSITIONS[frameIndex] ?? 'center';

export const getOutputForFace = (position: Position) => OUTPUTS[position];

/** What to do after the frame that was captured last, which is -1 at first. */
export const getFaceFeedbackMessage = (frameIndex: number, facing: Facing = 'front') =>
  INSTRUCTIONS[facing][frameIndex + 1] ?? '';

export function getNextArrowDirection(captured: readonly Position[], facing: Facing): Position {
  if (captured.length === 1) return 'left';
  if (captured.length !== 2) return 'center';
  return captured.includes('left') === (facing === 'back') ? 'right' : 'left';
}
