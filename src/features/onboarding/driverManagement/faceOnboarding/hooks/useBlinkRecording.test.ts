import { act, renderHook } from '@testing-library/react-native';
import { useIsScreenActive } from '@/core/navigation/useIsScreenActive';
import type { CameraFrame, Face } from '@/platform/camera/types';
import { uploadManager } from '../uploadManager';
import { useBlinkRecording } from './useBlinkRecording';

jest.mock('../uploadManager', () => ({ uploadManager: { uploadVideo: jest.fn() } }));
jest.mock('@/core/navigation/useIsScreenActive');

const uploadVideo = jest.mocked(uploadManager.uploadVideo);
const frame: CameraFrame = { width: 2, height: 1, facing: 'back', toJpeg: () => new Uint8Array() };
const faceWithEyes = (openness: number): Face => ({
  boundingBox: { x: 0, y: 0, width: 1, height: 1 },
  relativeBounds: { left: 0, top: 0, right: 1, bottom: 1 },
  yawAngle: 0,
  pitchAngle: 0,
  rollAngle: 0,
  leftEyeOpenProbability: openness,
});

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

function openScreen() {
  const recordings: { stop: jest.Mock; fail(): void }[] = [];
  const startRecording = () => {
    const recording = { stop: jest.fn(), fail: () => {} };
    const finished = new Promise<{ uri: string }>((resolve, reject) => {
      recording.stop.mockImplementation(() => setTimeout(() => resolve({ uri: 'clip' }), 200));
      recording.fail = reject;
    });
    recordings.push(recording);
    return { ...recording, finished };
  };
  const camera = { current: { startRecording } };
  const onUploaded = jest.fn();
  const { result, rerender, unmount } = renderHook(() =>
    useBlinkRecording(camera, 'onboarding/video', onUploaded),
  );
  return {
    result,
    recordings,
    onUploaded,
    unmount,
    async recordThreeBlinks() {
      act(() => result.current.start());
      await pass(100);
      for (const openness of [1, 0, 1, 0, 1, 0]) {
        result.current.frameProcessor.onFacesDetected([faceWithEyes(openness)], frame);
      }
      await pass(0);
    },
    setActive(isActive: boolean) {
      jest.mocked(useIsScreenActive).mockReturnValue(isActive);
      rerender({});
    },
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(useIsScreenActive).mockReturnValue(true);
  uploadVideo.mockReset().mockResolvedValue();
});
afterEach(() => jest.useRealTimers());

test('the recording runs to its eleventh tick, and no press starts another beside it or after it', async () => {
  const { result, recordings, recordThreeBlinks, onUploaded } = openScreen();
  act(() => result.current.start());
  await recordThreeBlinks();
  await pass(10_999);
  expect(recordings[0]?.stop).not.toHaveBeenCalled();
  await pass(201);
  expect(uploadVideo).toHaveBeenCalledTimes(1);
  act(() => result.current.start());
  await pass(1000);
  expect(onUploaded).toHaveBeenCalledTimes(1);
  expect(recordings).toHaveLength(1);
});

test('a clip cut short by the background is not uploaded, though it arrives when the app is back', async () => {
  const { result, recordThreeBlinks, setActive } = openScreen();
  await recordThreeBlinks();
  await pass(4000);
  setActive(false);
  setActive(true);
  await pass(200);
  expect(result.current).toMatchObject({ phase: 'ready', error: 'Please try again', secondsLeft: 10 });
  expect(uploadVideo).not.toHaveBeenCalled();

  await recordThreeBlinks();
  await pass(3000);
  expect(result.current).toMatchObject({ phase: 'recording', error: '', secondsLeft: 7, blinkCount: 3 });
});

test('a camera that fails ends the countdown without a message', async () => {
  const { result, recordings, recordThreeBlinks } = openScreen();
  await recordThreeBlinks();
  recordings[0]?.fail();
  await pass(0);
  await pass(3000);
  expect(result.current).toMatchObject({ phase: 'ready', error: '', secondsLeft: 10 });
  expect(result.current.frameProcessor.isProcessingFaces.get()).toBe(false);
});

test.each([
  ['while recording', 5000, 0],
  ['just before the confirmation', 11_500, 1],
])('leaving %s stops the camera and opens nothing', async (_, after, uploads) => {
  const { recordings, recordThreeBlinks, unmount, onUploaded } = openScreen();
  await recordThreeBlinks();
  await pass(after);
  unmount();
  await pass(20_000);
  expect(recordings[0]?.stop).toHaveBeenCalled();
  expect(uploadVideo).toHaveBeenCalledTimes(uploads);
  expect(onUploaded).not.toHaveBeenCalled();
});
