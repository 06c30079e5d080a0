/**
 * Turns a text message from the camera into a face and a frame size, either of which may be
 * missing. After a fixed prefix come parts joined by `&`, in any order, each a key with numbers
 * separated by commas. Numbers that can't be read become undefined, so the defaults of the
 * destructuring decide what a gap means: no face, unknown eyes or no frame size.
 */
export interface Size {
  width: number;
  height: number;
}

export interface Face {
  left: number;
  top: number;
  right: number;
  bottom: number;
  pitch: number;
  yaw: number;
  roll: number;
  /** -1 from a camera that doesn't tell. */
  leftEyeOpenProbability: number;
  rightEyeOpenProbability: number;
  name: string;
}

export interface FaceDetectMessage {
  /** In the pixels of the camera's image, not mirrored. None without usable bounds and angles. */
  face?: Face;
  /** None unless the message names a positive one. */
  frameSize?: Size;
}

const PREFIX = 'face-detect-';
export const UNKNOWN_PROBABILITY = -1;

/**
 * Wraps parseInt because map also passes the index, which parseInt would take as the radix.
 */
const whole = (text: string) => Number.parseInt(text, 10);

/** Nothing for any other message. */
export function parseFaceDetect(data: unknown): FaceDetectMessage | undefined {
  if (typeof data !== 'string' || !data.startsWith(PREFIX)) return undefined;
  const parts = data.slice(PREFIX.length).split('&');
  // Keys are matched at the start of a part, so 'bounds=' doesn't catch 'frame_bounds='.
  const fieldsOf = (key: string, read: (text: string) => number) =>
    parts
      .find((part) => part.startsWith(key))
      ?.slice(key.length)
      .split(',')
      .map(read)
      .map((value) => (Number.isFinite(value) ? value : undefined)) ?? [];

  // The camera sends left, right, top, bottom, which isn't the order of the fields in Face. NaN
  // marks a gap and fails the finite check below.
  const [left = NaN, right = NaN, top = NaN, bottom = NaN] = fieldsOf('bounds=', whole);
  const [pitch = NaN, yaw = NaN, roll = NaN] = fieldsOf('face_coords=', Number.parseFloat);
  const [leftEyeOpenProbability = UNKNOWN_PROBABILITY, rightEyeOpenProbability = UNKNOWN_PROBABILITY] =
    fieldsOf('eye_open_probability=', Number.parseFloat);
  const [width = 0, height = 0] = fieldsOf('frame_bounds=', whole);

  const pose = { left, top, right, bottom, pitch, yaw, roll };
  return {
    face: Object.values(pose).every(Number.isFinite)
      ? { ...pose, leftEyeOpenProbability, rightEyeOpenProbability, name: 'Driver' }
      : undefined,
    frameSize: width > 0 && height > 0 ? { width, height } : undefined,
  };
}
