/*
 * Judges one detected face and gives either a pass or the text of the first condition that it
 * fails. The order is ring, size, eyes, then the angles of the head, so the driver is told one
 * thing at a time. The functions are worklets because the frame handler calls them for live
 * frames, and the range test also serves the choice of pose.
 */
import type { Face } from '@/platform/camera/types';
import { PreviewSize, type Size } from './geometry';

/** From the first number up to, but without, the second. */
export type Range = readonly [number, number];

export const NO_FACE = 'No face detected';

/**
 * The pitch range is shared with the three poses that are captured, so a change here moves theirs
 * too.
 */
export const FACE_ALIGNED_RANGES: Record<'yaw' | 'pitch', Range> = { yaw: [-30, 30], pitch: [-12, 5] };
const EYE_OPEN_PROBABILITY_THRESHOLD = 0.25;
const MIN_FACE_PERIMETER = 150;

/**
 * With -30 and 30, a value of -30 passes and 30 doesn't. NaN fails both comparisons.
 */
export function isWithinRangeWorklet(value: number, lower: number, upper: number): boolean {
  'worklet';
  return lower <= value && value < upper;
}

/** Unlike the ring test it neither swaps the axes nor halves the frame; the limit is tuned to that. */
function getIsFacePerimeterValid(face: Face, cameraResolution: Size): boolean {
  'worklet';
  const { left, top, right, bottom } = face.relativeBounds;
  // On a preview 360 wide, a frame 720 wide halves the box: 200 counts as 100.
  const width = Math.abs(right - left) * (PreviewSize.width / cameraResolution.width);
  const height = Math.abs(bottom - top) * (PreviewSize.height / cameraResolution.height);
  return width + height > MIN_FACE_PERIMETER;
}

function getIsEyesOpen(face: Face): boolean {
  'worklet';
  // One open eye is enough: 0.1 and 0.6 pass. A missing probability counts as 0, so a face without
  // either is refused.
  const wider = Math.max(face.leftEyeOpenProbability ?? 0, face.rightEyeOpenProbability ?? 0);
  return wider > EYE_OPEN_PROBABILITY_THRESHOLD;
}

function getIsFaceAligned({ yawAngle, pitchAngle }: Face): boolean {
  'worklet';
  return (
    isWithinRangeWorklet(yawAngle, ...FACE_ALIGNED_RANGES.yaw) &&
    isWithinRangeWorklet(pitchAngle, ...FACE_ALIGNED_RANGES.pitch)
  );
}

interface Candidate {
  face: Face | undefined;
  cameraResolution: Size;
  isFaceInCheckBounds: boolean;
  shouldCheckForAlignment?: boolean;
}

type Validation = { isFaceValid: true } | { isFaceValid: false; feedbackMessage: string };

export function validateFace(candidate: Candidate): Validation {
  'worklet';
  const { face, cameraResolution, isFaceInCheckBounds, shouldCheckForAlignment = true } = candidate;
  const refuse = (feedbackMessage: string) => ({ isFaceValid: false, feedbackMessage });
  // This must come first, since the checks below read the face.
  if (!face) return refuse(NO_FACE);
  if (!isFaceInCheckBounds) return refuse('Please bring face inside the circle');
  if (!getIsFacePerimeterValid(face, cameraResolution)) return refuse('Please move closer');
  if (!getIsEyesOpen(face)) return refuse('Keep eyes open');
  if (shouldCheckForAlignment && !getIsFaceAligned(face)) return refuse('Please align face');
  return { isFaceValid: true };
}
