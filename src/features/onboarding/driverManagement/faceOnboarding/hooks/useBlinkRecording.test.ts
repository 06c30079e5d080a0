/*
 * Runs useBlinkRecording against a fake camera, a mocked upload and fake timers. openScreen
 * renders the hook and hands out the recordings that it started, and recordBlinks brings it into a
 * recording with a given number of blinks. The tests then move the clock past the ticks, the
 * arrival of the clip and the confirmation, and check the phase, the uploads and the deletion of
 * the clip.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useIsScreenActive } from '@/core/navigation/useIsScreenActive';
import { pause } from '@/core/shared/pause';
import type { CameraFrame, Clip, Face } from '@/platform/camera/types';
import { uploadManager } from '../uploadManager';
import { useBlinkRecording } from './useBlinkRecording';

jest.mock('../uploadManager', () => ({ uploadManager: { uploadVideo: jest.fn() } }));
jest.mock('@/core/navigation/useIsScreenActive');

const uploadVideo = jest.mocked(uploadManager.uploadVideo);
const frame: CameraFrame = { width: 2, height: 1, facing: 'back', toJpeg: () => new Uint8Array() };
/**
 * One probability is enough here: 1 stands for an open eye and 0 for a closed one.
 */
const faceWithEyes = (openness: number): Face => ({
  boundingBox: { x: 0, y: 0, width: 1, height: 1 },
  relativeBounds: { left: 0, top: 0, right: 1, bottom: 1 },
  yawAngle: 0,
  pitchAngle: 0,
  rollAngle: 0,
  leftEyeOpenProbability: openness,
});

/**
 * The async form lets promises settle between timers, and act applies the state updates that
 * follow from them.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/**
 * The camera is made once, outside the render callback, so a rerender meets the same ref and the
 * same list of recordings.
 */
function openScreen() {
  const recordings: { stop: jest.Mock; fail(): void }[] = [];
  const deleteClip = jest.fn();
  const startRecording = () => {
    const recording = { stop: jest.fn(), fail: () => {} };
    // The executor runs at once, so stop and fail are already in place when the recording is
    // copied below.
    const finished = new Promise<Clip>((resolve, reject) => {
      // The clip comes 200 ms after the stop, which leaves room for events between the two.
      recording.stop.mockImplementation(() =>
        setTimeout(() => resolve({ uri: 'clip', delete: deleteClip }), 200),
      );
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
    deleteClip,
    onUploaded,
    unmount,
    // The first 100 ms take the hook from starting to recording, because faces sent earlier would
    // meet a counter that hasn't started. Three blinks are sent as 1, 0, 1, 0, 1, 0.
    async recordBlinks(count = 3) {
      act(() => result.current.start());
      await pass(100);
      for (const openness of Array(count).fill([1, 0]).flat()) {
        result.current.frameProcessor.onFacesDetected([faceWithEyes(openness)], frame);
      }
      await pass(0);
    },
    // The mocked hook doesn't notify anyone, so the new value needs a rerender to be seen.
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

// Ten ticks bring the count to 0 and the eleventh, at 11,000 ms, stops the camera. At 10,999 ms it
// must still run, and 201 ms later the clip has arrived.
test('the recording runs to its eleventh tick, and no press starts another beside it or after it', async () => {
  const { result, recordings, recordBlinks, onUploaded } = openScreen();
  act(() => result.current.start());
  await recordBlinks();
  await pass(10_999);
  expect(recordings[0]?.stop).not.toHaveBeenCalled();
  await pass(201);
  expect(uploadVideo).toHaveBeenCalledTimes(1);
  act(() => result.current.start());
  await pass(1000);
  expect(onUploaded).toHaveBeenCalledTimes(1);
  expect(recordings).toHaveLength(1);
});

// The screen is active again before the clip arrives, so a check made on arrival alone would miss
// the interruption. The second round shows that the message and the count of blinks start afresh.
test('a clip cut short by the background is not uploaded, though it arrives when the app is back', async () => {
  const { result, recordBlinks, setActive } = openScreen();
  await recordBlinks();
  await pass(4000);
  setActive(false);
  setActive(true);
  await pass(200);
  expect(result.current).toMatchObject({ phase: 'ready', error: 'Please try again', secondsLeft: 10 });
  expect(uploadVideo).not.toHaveBeenCalled();

  await recordBlinks();
  await pass(3000);
  expect(result.current).toMatchObject({ phase: 'recording', error: '', secondsLeft: 7, blinkCount: 3 });
});

// The 3000 ms after the failure would lower the count to 7 if the interval were still running.
test('a camera that fails ends the countdown without a message', async () => {
  const { result, recordings, recordBlinks } = openScreen();
  await recordBlinks();
  recordings[0]?.fail();
  await pass(0);
  await pass(3000);
  expect(result.current).toMatchObject({ phase: 'ready', error: '', secondsLeft: 10 });
  expect(result.current.frameProcessor.isProcessingFaces.get()).toBe(false);
});

// The upload itself checks that the clip still exists after 100 ms. By 11,500 ms it has ended,
// while the confirmation is still to come.
test.each([
  ['that was uploaded', 3, 'leaving'],
  ['whose upload failed', 3, 'ready'],
  ['with too few blinks', 2, 'ready'],
])('a clip %s is deleted, and not before', async (_, blinks, phase) => {
  const { result, recordBlinks, deleteClip } = openScreen();
  uploadVideo.mockImplementation(async () => {
    await pause(100);
    expect(deleteClip).not.toHaveBeenCalled();
    if (phase === 'ready') throw new Error('refused');
  });
  await recordBlinks(blinks);
  await pass(11_500);
  expect(result.current.phase).toBe(phase);
  expect(uploadVideo).toHaveBeenCalledTimes(blinks < 3 ? 0 : 1);
  expect(deleteClip).toHaveBeenCalledTimes(1);
});

// In the first case the clip arrives after the unmount and must still be deleted. In the second it
// has been uploaded and deleted, and the pending confirmation must not fire.
test.each([
  ['while recording', 5000, 0],
  ['just before the confirmation', 11_500, 1],
])('leaving %s stops the camera, opens nothing and keeps no clip', async (_, after, uploads) => {
  const { recordings, recordBlinks, unmount, onUploaded, deleteClip } = openScreen();
  await recordBlinks();
  await pass(after);
  unmount();
  await pass(20_000);
  expect(recordings[0]?.stop).toHaveBeenCalled();
  expect(uploadVideo).toHaveBeenCalledTimes(uploads);
  expect(onUploaded).not.toHaveBeenCalled();
  expect(deleteClip).toHaveBeenCalledTimes(1);
});
