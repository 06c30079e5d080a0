/*
 * Runs the face hook together with the real link client and parser, and replaces only the
 * WebSocket beneath them. Messages are pushed into the newest socket, and the tests read what the
 * hook makes of them. The view is 320 by 240 throughout, a quarter of the 1280 by 960 frame
 * assumed at first.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent } from 'react-native';
import { tcpClient } from './tcpClient';
import { useLiveFaceDetection } from './useLiveFaceDetection';

jest.mock('@/platform/wifi', () => ({ toReachableUrl: (url: string) => url }));

class Socket {
  /**
   * The client compares readyState with WebSocket.OPEN, so the replacement needs this constant as
   * well.
   */
  static OPEN = 1;
  static all: Socket[] = [];
  readyState = 0;
  send = jest.fn();
  onmessage?: (event: { data: unknown }) => void;
  constructor(readonly url: string) {
    Socket.all.push(this);
  }
}
// Early enough although the client is already imported, as it looks WebSocket up only in init().
Object.assign(globalThis, { WebSocket: Socket });

const hear = (data: unknown) => act(() => Socket.all.at(-1)?.onmessage?.({ data }));
/**
 * Mirrored and scaled by a quarter this spans 145 to 195 across and 50 to 100 down, within the
 * accepted 64 to 256 and 24 to 216.
 */
const IN_THE_MIDDLE = 'face-detect-bounds=500,700,200,400';

function watch() {
  tcpClient.init();
  const { result } = renderHook(useLiveFaceDetection);
  const layOut = (width: number, height: number) =>
    act(() =>
      result.current.onLayoutVideoContainer({
        nativeEvent: { layout: { width, height } },
      } as LayoutChangeEvent),
    );
  layOut(320, 240);
  // A layout without size must be ignored. If it counted, the boxes expected below would shrink to
  // nothing.
  layOut(0, 0);
  return result;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the box is mirrored and scaled by the last positive frame size', () => {
  const result = watch();
  hear('face-detect-face_coords=1,2,3&bounds=100,300.9,200,400');
  // 300.9 is cut to 300, so left is (1280 - 300) / 4 = 245 and right (1280 - 100) / 4 = 295.
  expect(result.current.transformedFace).toMatchObject({
    left: 245,
    top: 50,
    right: 295,
    bottom: 100,
    yaw: 2,
  });

  // Brings a new frame size but no face, so the face goes while the size stays.
  hear('face-detect-frame_bounds=640,480');
  expect(result.current.transformedFace).toBeUndefined();
  hear('face-detect-frame_bounds=0,480&bounds=100,300,200,400&face_coords=0,0,0');
  // The width of 0 is refused and 640 by 480 still holds, which makes the scale a half: left is
  // (640 - 300) / 2 = 170.
  expect(result.current.transformedFace).toMatchObject({ left: 170, top: 100, right: 270, bottom: 200 });
});

// Covers the limits: an angle of exactly 30 passes, an eye at exactly 0.25 counts as shut. The
// face beside the box reaches 295 where 256 is the limit. Undefined means no face at all, false a
// face that fails.
test.each([
  ['no word of the eyes', `${IN_THE_MIDDLE}&face_coords=30,-30,0`, true],
  ['one open eye', `${IN_THE_MIDDLE}&face_coords=0,0,0&eye_open_probability=0.1,0.3`, true],
  ['both eyes shut', `${IN_THE_MIDDLE}&face_coords=0,0,0&eye_open_probability=0.1,0.25`, false],
  ['a tilted head', `${IN_THE_MIDDLE}&face_coords=0,0,-30.5`, false],
  ['a face beside the box', 'face-detect-bounds=100,300,200,400&face_coords=0,0,0', false],
  ['no angles', `${IN_THE_MIDDLE}&eye_open_probability=0.9,0.9`, undefined],
  ['unreadable bounds', 'face-detect-bounds=500,x,200,400&face_coords=0,0,0', undefined],
])('a message with %s', (_, message, passes) => {
  const result = watch();
  hear(message);
  expect(result.current.transformedFace && result.current.isDriverFaceOriented).toBe(passes);
});

test('any message keeps the face for two more seconds', () => {
  const result = watch();
  hear(`${IN_THE_MIDDLE}&face_coords=0,0,0`);
  act(() => jest.advanceTimersByTime(1900));
  // Not even text, yet it restarts the two seconds, so the face is still there 3899 ms after it
  // was seen.
  hear(new ArrayBuffer(1));
  act(() => jest.advanceTimersByTime(1999));
  expect(result.current.isDriverFaceOriented).toBe(true);
  act(() => jest.advanceTimersByTime(1));
  expect(result.current.transformedFace).toBeUndefined();
});

test('only an open link sends, and only a closed one is opened anew', () => {
  tcpClient.init();
  const socket = Socket.all.at(-1);
  if (!socket) throw new Error('No link was opened');
  tcpClient.send('early');
  socket.readyState = Socket.OPEN;
  // The link is open now, so this must do nothing. A second socket would still be connecting and
  // would drop the next text.
  tcpClient.init();
  tcpClient.send('in time');
  expect([socket.url, socket.send.mock.calls]).toEqual(['ws://192.168.43.1:9876', [['in time']]]);

  socket.readyState = 3;
  tcpClient.init();
  expect(Socket.all.at(-1)).not.toBe(socket);
});
