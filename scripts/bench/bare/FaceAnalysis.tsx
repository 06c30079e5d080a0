import { createDeflectionHelper } from '@/features/onboarding/driverManagement/faceOnboarding/analysis/createDeflectionHelper';
import { createPoseProcessor } from '@/features/onboarding/driverManagement/faceOnboarding/analysis/createPoseProcessor';
import { BOUNDS_DIVISOR } from '@/platform/camera';
import { toRelativeBounds } from '@/platform/camera/toRelativeBounds';
import type { CameraFrame, Face } from '@/platform/camera/types';

/** As large as a camera's picture of this size. Encoding it is the device's work. */
const jpeg = Uint8Array.from({ length: 150_000 }, (_, index) => [0xff, 0xd8, 0xff, 0xdb][index] ?? index);
const frame: CameraFrame = { width: 1280, height: 720, facing: 'back', toJpeg: () => jpeg };
const boundingBox = { x: 200, y: 480, width: 320, height: 320 };
/** Ahead, right and left. */
const YAWS = [0, 20, -20];
const FRAMES_A_POSE = 100;

const faceAt = (yawAngle: number): Face => ({
  boundingBox,
  relativeBounds: toRelativeBounds(boundingBox, BOUNDS_DIVISOR),
  yawAngle,
  pitchAngle: 0,
  rollAngle: 0,
  leftEyeOpenProbability: 1,
  rightEyeOpenProbability: 1,
});

/** Milliseconds of each frame while a driver takes the three poses; apart, those of the frames that became pictures. */
export async function timeAnalysis(): Promise<{ judged: number[]; saved: number[] }> {
  const times = { judged: [] as number[], saved: [] as number[] };
  let pictures = 0;
  const { onFacesDetected } = createPoseProcessor(createDeflectionHelper(), {
    setFeedback() {},
    setFaceValid() {},
    setCountdownVisible() {},
    announceCapture() {
      pictures += 1;
    },
    async uploadFrame() {},
    confirmUpload() {},
    after: (_milliseconds, action) => action(),
  });
  for (const face of YAWS.map(faceAt)) {
    for (let count = 0; count < FRAMES_A_POSE; count++) {
      const before = pictures;
      const start = performance.now();
      onFacesDetected([face], frame);
      const milliseconds = performance.now() - start;
      await new Promise(requestAnimationFrame);
      (pictures > before ? times.saved : times.judged).push(milliseconds);
    }
  }
  if (pictures !== YAWS.length) throw new Error(`${pictures} pictures were taken.`);
  return times;
}

Object.assign(globalThis, { timeAnalysis });
