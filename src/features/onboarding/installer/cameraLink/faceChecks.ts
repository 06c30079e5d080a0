import { Rect } from '@/ui/media/Rect';
import { type Face, UNKNOWN_PROBABILITY } from './parseFaceDetect';

/** Where the driver's face must be, in parts of the picture's width and height. */
export const ACCEPTABLE_REGION = new Rect(0.2, 0.1, 0.8, 0.9);

const LARGEST_ANGLE = 30;
const OPEN_ABOVE = 0.25;

export const isFaceOriented = ({ yaw, pitch, roll }: Pick<Face, 'yaw' | 'pitch' | 'roll'>) =>
  [yaw, pitch, roll].every((angle) => Math.abs(angle) <= LARGEST_ANGLE);

/** One open eye will do. A camera that tells nothing of the eyes passes, or it could never be installed. */
export function isEyeOpenAcceptable(face: Pick<Face, 'leftEyeOpenProbability' | 'rightEyeOpenProbability'>) {
  const eyes = [face.leftEyeOpenProbability, face.rightEyeOpenProbability];
  return eyes.some((eye) => eye > OPEN_ABOVE) || eyes.every((eye) => eye === UNKNOWN_PROBABILITY);
}
