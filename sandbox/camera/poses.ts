import { type DriverPose, faceBoundsOf, LIVE_HEIGHT, LIVE_WIDTH } from '../pictures/camera';

const AHEAD: DriverPose = { shift: 0, turn: 0, eyesOpen: true };

/** How the driver can sit. One pose makes both the picture and the message, so the app's box lies on the face. */
export const POSES = {
  ahead: AHEAD,
  away: { ...AHEAD, shift: -110 },
  turned: { ...AHEAD, turn: 1 },
  eyesShut: { ...AHEAD, eyesOpen: false },
  /** The camera still shows the driver, but says nothing. */
  silent: AHEAD,
} satisfies Record<string, DriverPose>;

export type PoseName = keyof typeof POSES;

export const isPoseName = (name: unknown): name is PoseName =>
  typeof name === 'string' && Object.hasOwn(POSES, name);

const DEGREES_OF_A_FULL_TURN = 45;

/** Every message names the frame's size: whoever listens later would go by another. */
export function faceMessageOf(pose: DriverPose): string {
  const { left, right, top, bottom } = faceBoundsOf(pose);
  const eye = pose.eyesOpen ? 0.96 : 0.04;
  const parts = [
    `bounds=${[left, right, top, bottom]}`,
    `frame_bounds=${[LIVE_WIDTH, LIVE_HEIGHT]}`,
    `face_coords=${[-2.5, pose.turn * DEGREES_OF_A_FULL_TURN, pose.turn * 10]}`,
    `eye_open_probability=${[eye, eye]}`,
  ];
  return `face-detect-${parts.join('&')}`;
}
