/*
 * Tests how faces in camera frames become uploaded pictures: the feedback, the countdown, the
 * hold, the order of the poses and the retry after a failed upload. Further tests check the parts
 * alone, such as pose limits, averaging, the choice among faces, the metadata in the JPEG and the
 * blink counter. Frames are fed in by hand and time is moved by fake timers, so a case fixes
 * exactly how many results arrive and how far apart.
 */
import { BOUNDS_DIVISOR } from '@/platform/camera';
import { fromBase64 } from '@/platform/camera/base64';
import { toRelativeBounds } from '@/platform/camera/toRelativeBounds';
import type { CameraFrame, Face } from '@/platform/camera/types';
import { createBlinkCounter } from './createBlinkCounter';
import { createDeflectionHelper } from './createDeflectionHelper';
import { createPoseProcessor, FIRST_WAIT_TIME, type PoseCalls } from './createPoseProcessor';
import { extractFrFrame } from './extractFrFrame';
import { getDominantFaceByAreaWorklet } from './geometry';
import { getFaceMetadata, saveFrame } from './saveFrame';

// Calls the function at once instead of passing it to another thread, so the effect of a frame can
// be checked right after it.
jest.mock('react-native-worklets', () => ({
  scheduleOnRN: (call: (...args: unknown[]) => void, ...args: unknown[]) => call(...args),
}));
// Jest hoists these mocks above the imports, so code that reads the window size while loading gets
// these numbers too. The ring's place, and with it the limits in the tests, depends on a fixed
// size.
jest.mock('react-native/Libraries/Utilities/Dimensions', () => ({
  __esModule: true,
  default: { get: () => ({ width: 360, height: 640, scale: 1 }) },
}));

/**
 * Header and body are kept apart so that the metadata test can check that the comment lands
 * between them and that both come out unchanged.
 */
const JPEG_HEADER = [0xff, 0xd8, 0xff, 0xe0, 0, 4, 1, 1];
const JPEG_BODY = [0xff, 0xdb, 0, 2, 0xff, 0xd9];
const frame: CameraFrame = {
  width: 1280,
  height: 720,
  facing: 'back',
  toJpeg: () => Uint8Array.from([...JPEG_HEADER, ...JPEG_BODY]),
};

/** In the middle of the upright picture, where the ring spans 416 to 864 from the top. */
function face({ x = 200, y = 480, side = 320, yaw = 0, pitch = 0, eyes = [1, 1] } = {}): Face {
  // The defaults put the centre at 200 + 160 = 360 across and 480 + 160 = 640 down, the middle of
  // an upright picture of 720 by 1280, although the frame itself is 1280 by 720. The face then
  // spans 480 to 800, inside the ring. An empty eyes array leaves both probabilities undefined.
  const boundingBox = { x, y, width: side, height: side };
  return {
    boundingBox,
    relativeBounds: toRelativeBounds(boundingBox, BOUNDS_DIVISOR),
    yawAngle: yaw,
    pitchAngle: pitch,
    rollAngle: 0,
    leftEyeOpenProbability: eyes[0],
    rightEyeOpenProbability: eyes[1],
  };
}

const CLOSED = face({ eyes: [0, 0] });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Builds a new processor and a new deflection helper on each call, so no count or sample carries
 * over from one case to the next.
 */
function openCapture() {
  const calls = {
    setFeedback: jest.fn(),
    setFaceValid: jest.fn(),
    setCountdownVisible: jest.fn(),
    announceCapture: jest.fn(),
    uploadFrame: jest.fn(async (_base64: string, _frameIndex: number) => {}),
    confirmUpload: jest.fn(),
    // Runs on Jest's fake clock, so the waits of the processor pass only when a test advances the
    // time.
    after: (milliseconds: number, action: () => void) => void setTimeout(action, milliseconds),
  } satisfies PoseCalls;
  const { onFacesDetected } = createPoseProcessor(createDeflectionHelper(), calls);
  // Feeds the same result several times, 60 ms apart unless told otherwise; 20 frames thus stand
  // for 1200 ms. The async advance also lets the promises of an upload settle before the next
  // frame.
  const show = async (shown: Face | undefined, frames = 1, interval = 60) => {
    for (let count = 0; count < frames; count += 1) {
      onFacesDetected(shown ? [shown] : [], frame);
      await jest.advanceTimersByTimeAsync(interval);
    }
  };
  // Lists the frame indexes in the order of the upload calls, including uploads that failed.
  return { calls, show, taken: () => calls.uploadFrame.mock.calls.map(([, frameIndex]) => frameIndex) };
}

/**
 * Brings a capture to the point where the countdown is over but nothing has been taken: three
 * valid faces start it, then the waiting time passes.
 */
async function passCountdown() {
  const capture = openCapture();
  await capture.show(face(), 3);
  await jest.advanceTimersByTimeAsync(FIRST_WAIT_TIME);
  return capture;
}

describe('the capture', () => {
  // Each row shows a single frame, and an empty message means no complaint. The rows sit at the
  // limits: a top edge of 410 lies above the ring's 416, and 550 + 320 = 870 lies below its 864.
  // The first face outside the ring has its eyes closed too, which shows that the position is
  // reported before the eyes.
  test.each([
    ['no face', undefined, 'No face detected'],
    [
      'a face that reaches above the ring, eyes closed',
      face({ y: 410, eyes: [0, 0] }),
      'Please bring face inside the circle',
    ],
    ['a face that reaches below it', face({ y: 550 }), 'Please bring face inside the circle'],
    ['a face beside the picture', face({ x: 710 }), 'Please bring face inside the circle'],
    ['a face that only overlaps it sideways', face({ x: 600 }), ''],
    ['a small face', face({ side: 256 }), 'Please move closer'],
    ['a face just large enough', face({ side: 257 }), ''],
    ['eyes at the threshold', face({ eyes: [0.25, 0.25] }), 'Keep eyes open'],
    ['eyes that were not measured', face({ eyes: [] }), 'Keep eyes open'],
    ['one open eye', face({ eyes: [0, 0.26] }), ''],
    ['a raised head', face({ pitch: 5 }), 'Please align face'],
    ['a turned head', face({ yaw: 30 }), 'Please align face'],
    ['a head at the lower limits', face({ yaw: -30, pitch: -12 }), ''],
  ])('answers %s', async (_, shown, message) => {
    const { calls, show } = openCapture();
    await show(shown);
    expect(calls.setFeedback).toHaveBeenLastCalledWith(message);
  });

  test('counts down once, from the third valid face, and takes nothing meanwhile', async () => {
    const { calls, show, taken } = openCapture();
    // Only two of these four results are valid faces, which isn't enough to start the countdown.
    for (const shown of [face(), CLOSED, face(), undefined]) await show(shown);
    expect(calls.setCountdownVisible).not.toHaveBeenCalled();
    // These 50 frames cover 3000 ms, and none of them may lead to an upload. Three more are then
    // enough for the first picture.
    await show(face(), 50);
    expect(taken()).toEqual([]);
    await show(face(), 3);
    expect(taken()).toEqual([0]);
    expect(calls.setCountdownVisible.mock.calls).toEqual([[true], [false]]);
  });

  test('holds for two results: an invalid face begins the hold anew, a missing one does not', async () => {
    const { show, taken } = await passCountdown();
    // The closed eyes discard the two valid faces before them. Of the faces after them, two aren't
    // enough, and the third completes the hold although a result without a face came in between.
    for (const shown of [face(), face(), CLOSED, face(), face(), undefined]) await show(shown);
    expect(taken()).toEqual([]);
    await show(face());
    expect(taken()).toEqual([0]);
  });

  test('does not count results during the pause of the hold', async () => {
    const { show, taken } = await passCountdown();
    // Nine frames pass within 90 ms. Three would do at the usual spacing of 60 ms, so it isn't the
    // number of results alone that ends the hold.
    await show(face(), 9, 10);
    expect(taken()).toEqual([]);
  });

  test('takes the centre first, then each side once, and no longer asks for alignment', async () => {
    const { calls, show, taken } = await passCountdown();
    // A turned head alone yields nothing as long as the centre hasn't been taken.
    await show(face({ yaw: 20 }), 20);
    expect(taken()).toEqual([]);
    // The yaw of 40 fits no pose, and the second 0 and the second -20 repeat poses already taken.
    // What remains is 0, then -20 as index 2, then 20 as index 1, and only the last of the three
    // is confirmed with true.
    for (const yaw of [0, -20, 40, 0, 20, -20]) await show(face({ yaw }), 20);
    expect(taken()).toEqual([0, 2, 1]);
    expect(calls.confirmUpload.mock.calls).toEqual([
      [0, false],
      [2, false],
      [1, true],
    ]);
    expect(calls.setFeedback).not.toHaveBeenCalledWith('Please align face');
  });

  test('takes a pose whose upload failed again, but only after the head has left it', async () => {
    const { calls, show, taken } = await passCountdown();
    // Only the first upload fails; later calls use the mock's normal behaviour again.
    calls.uploadFrame.mockRejectedValueOnce(new Error('Network Error'));
    await show(face(), 30);
    expect(taken()).toEqual([0]);
    expect(calls.confirmUpload).not.toHaveBeenCalled();
    // A yaw of 8 is outside the centre pose, so the way back to 0 counts as a new approach. The
    // confirmation comes once, for the second upload.
    for (const yaw of [8, 0]) await show(face({ yaw }), 12);
    expect(taken()).toEqual([0, 0]);
    expect(calls.confirmUpload).toHaveBeenCalledTimes(1);
  });
});

// Columns are yaw, pitch and the expected index. The lower yaw limit belongs to a pose and the
// upper one doesn't: -7 is still the centre but 7 isn't, 10 is a side pose but 30 isn't, -30 is
// one but -10 isn't. An average that is NaN gives no pose.
test.each([
  [-7, 0, 0],
  [7, 0, undefined],
  [10, -12, 1],
  [30, 0, undefined],
  [-30, 0, 2],
  [-10, 0, undefined],
  [0, 5, undefined],
  [Number.NaN, 0, undefined],
])('a yaw of %d with a pitch of %d is the pose %s', (yaw, pitch, frameIndex) => {
  // The state is the same for each index, so the angles alone decide the result.
  expect(extractFrFrame({ yaw, pitch, getUploadedFramesStateAtIndex: () => 0 })?.frameIndex).toBe(frameIndex);
});

// Samples that lie too far apart give NaN instead of an average: a spread of 30 for yaw or 20 for
// pitch is too much, one less is accepted. The last two rows show that ten samples are kept. With
// nine samples after it the 90 still counts; the tenth pushes it out and leaves an average of 2.
test.each([
  ['yaw', [0, 29], 14.5],
  ['yaw', [0, 30], Number.NaN],
  ['pitch', [0, 19], 9.5],
  ['pitch', [0, 20], Number.NaN],
  ['yaw', [90, ...Array(9).fill(2)], Number.NaN],
  ['yaw', [90, ...Array(10).fill(2)], 2],
] as const)('the %s samples %j average to %d', (type, samples, average) => {
  const { updateDeflectionBuffer } = createDeflectionHelper();
  // The samples go in one after the other, and only the average returned for the last one is
  // compared.
  expect(samples.map((sample) => updateDeflectionBuffer(type, sample)).at(-1)).toBe(average);
});

test('the largest face counts, and of equals the first', () => {
  // Both have a side of 320 and so the same area. The smaller face stands before them in the
  // array, so coming first isn't enough to win.
  const [first, second] = [face({ x: 1 }), face({ x: 2 })];
  expect(getDominantFaceByAreaWorklet([face({ side: 100 }), first, second])).toBe(first);
});

test('the measurements go into the picture as a comment behind its header', () => {
  const bytes = [...fromBase64(saveFrame(frame, getFaceMetadata(face({ yaw: 12 }))))];
  const [marker, kind, high = 0, low = 0, ...rest] = bytes.slice(JPEG_HEADER.length);
  // The two length bytes are big-endian and count themselves, as in any JPEG segment, so 2 is
  // taken off to get the length of the JSON.
  const length = high * 256 + low - 2;
  expect([bytes.slice(0, JPEG_HEADER.length), marker, kind]).toEqual([JPEG_HEADER, 0xff, 0xfe]);
  expect(JSON.parse(String.fromCharCode(...rest.slice(0, length)))).toMatchObject({
    cameraFacing: 'back',
    yaw: 12,
    halfFacePerimeter: 640,
  });
  // Whatever follows the comment has to be the old body, byte for byte. The expected 640 above is
  // the width plus the height of the face, 320 + 320.
  expect(rest.slice(length)).toEqual(JPEG_BODY);
});

// The last column is the number of blinks, and a blink counts when open eyes are followed by
// closed ones. Two closed frames in a row are therefore one blink, and eyes closed from the start
// are none. An eye at 0.3 is open and at 0.29 closed. Frames without a face change nothing: the
// closed eyes after the second gap still belong to the blink already counted. The smaller face is
// ignored although it comes first.
test.each([
  ['eyes closed from the start', [[CLOSED], [CLOSED], [face()]], 0],
  ['a long blink and a short one', [[face()], [CLOSED], [CLOSED], [face()], [CLOSED]], 2],
  ['a wink', [[face()], [face({ eyes: [0, 0.3] })], [face()]], 0],
  ['eyes just under the threshold', [[face()], [face({ eyes: [0.29, 0.29] })]], 1],
  ['a face that leaves', [[face()], [], [face()]], 0],
  ['a blink across a frame without a face', [[face()], [], [CLOSED], [], [CLOSED]], 1],
  ['somebody blinking behind the driver', [[face()], [face({ side: 90, eyes: [0, 0] }), face()]], 0],
])('the blink counter reads %s', (_, frames, blinks) => {
  // The total is read from what stop returns; the two callbacks are only there because the counter
  // takes them.
  const counter = createBlinkCounter({ setFeedback: jest.fn(), setBlinkCount: jest.fn() });
  counter.start();
  for (const faces of frames) counter.frameProcessor.onFacesDetected(faces, frame);
  expect(counter.stop()).toBe(blinks);
});
