import { FACE_ALIGNED_RANGES, isWithinRangeWorklet, type Range } from './validateFace';

/** By frame index: centre, right, left. */
export const FRAME_POSE_RANGES: readonly Record<'yaw' | 'pitch', Range>[] = [
  { yaw: [-7, 7], pitch: FACE_ALIGNED_RANGES.pitch },
  { yaw: [10, 30], pitch: FACE_ALIGNED_RANGES.pitch },
  { yaw: [-30, -10], pitch: FACE_ALIGNED_RANGES.pitch },
];

export interface PoseResult {
  canUploadFrame: true;
  feedbackMessage: '';
  frameIndex: number;
}

interface Averages {
  /** NaN, which lies in no range, while the head is unsteady. */
  yaw: number;
  pitch: number;
  getUploadedFramesStateAtIndex(index: number): number;
}

/** The pose that the head holds, unless its picture is stored already. */
export function extractFrFrame({
  yaw,
  pitch,
  getUploadedFramesStateAtIndex,
}: Averages): PoseResult | undefined {
  'worklet';
  const frameIndex = FRAME_POSE_RANGES.findIndex(
    (ranges, index) =>
      getUploadedFramesStateAtIndex(index) === 0 &&
      isWithinRangeWorklet(yaw, ...ranges.yaw) &&
      isWithinRangeWorklet(pitch, ...ranges.pitch),
  );
  return frameIndex < 0 ? undefined : { canUploadFrame: true, feedbackMessage: '', frameIndex };
}
