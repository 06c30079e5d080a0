import { createShared } from '@/platform/camera';
import { FRAME_POSE_RANGES } from './extractFrFrame';

const MAX_BUFFER_SIZE = 10;
/** In degrees: every sample must lie nearer than this to the average. */
const SPREAD_LIMITS = { yaw: 15, pitch: 10 };

/** What one visit of the capture remembers: the latest angles of the head, and which poses are stored. */
export function createDeflectionHelper() {
  const buffers = { yaw: createShared<number[]>([]), pitch: createShared<number[]>([]) };
  const uploaded = FRAME_POSE_RANGES.map(() => createShared(0));

  return {
    /** Gives the average with the new sample, or NaN while the head isn't held steady. */
    updateDeflectionBuffer: (type: 'yaw' | 'pitch', sample: number) => {
      'worklet';
      const samples = [...buffers[type].get(), sample].slice(-MAX_BUFFER_SIZE);
      buffers[type].set(samples);
      const average = samples.reduce((sum, angle) => sum + angle, 0) / samples.length;
      return samples.every((angle) => Math.abs(angle - average) < SPREAD_LIMITS[type]) ? average : Number.NaN;
    },
    getUploadedFramesStateAtIndex: (index: number) => {
      'worklet';
      return uploaded[index]?.get() ?? 0;
    },
    setUploadedFramesStateAtIndex: (index: number) => uploaded[index]?.set(1),
    checkIfAllFramesUploaded: () => uploaded.every((flag) => flag.get() === 1),
  };
}

export type DeflectionHelper = ReturnType<typeof createDeflectionHelper>;
