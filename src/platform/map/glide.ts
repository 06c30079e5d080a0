import type { Coordinate } from './types';

export interface Pose extends Coordinate {
  rotation: number;
}

/** The pose at a share of the way; it turns the short way round. */
export function between(from: Pose, to: Pose, share: number): Pose {
  const turn = ((((to.rotation - from.rotation) % 360) + 540) % 360) - 180;
  return {
    latitude: from.latitude + (to.latitude - from.latitude) * share,
    longitude: from.longitude + (to.longitude - from.longitude) * share,
    rotation: from.rotation + turn * share,
  };
}

/** Goes from one pose to another, frame by frame; returns what stops it. */
export function glide(from: Pose, to: Pose, milliseconds: number, onStep: (reached: Pose) => void) {
  const start = performance.now();
  let frame = 0;
  const step = () => {
    const share = milliseconds > 0 ? Math.min(1, (performance.now() - start) / milliseconds) : 1;
    onStep(between(from, to, share));
    if (share < 1) frame = requestAnimationFrame(step);
  };
  step();
  return () => cancelAnimationFrame(frame);
}
