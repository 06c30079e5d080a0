import type { DriverHead } from '../types';

const AT_REST: DriverHead = {
  isInView: true,
  yaw: 0,
  pitch: 0,
  areEyesOpen: true,
  x: 0.5,
  y: 0.5,
  size: 0.45,
};
const DEGREES_A_FRAME = 3;

/** Whether the eyes are open, frame by frame. Counted in frames, so that a busy page loses no blink. */
const BLINK = [true, false, false, false, true, true];

const towards = (angle: number, goal: number) =>
  angle + Math.max(-DEGREES_A_FRAME, Math.min(DEGREES_A_FRAME, goal - angle));

/** Does what they are asked at a person's pace. */
export class DrawnDriver {
  private head = AT_REST;
  private goal = AT_REST;
  private readonly eyelids: boolean[] = [];

  move(change: Partial<DriverHead>): void {
    this.goal = { ...this.goal, ...change };
  }

  blink(times = 1): void {
    for (let count = 0; count < times; count += 1) this.eyelids.push(...BLINK);
  }

  /** The head one frame later. */
  advance(): DriverHead {
    const { head, goal } = this;
    this.head = {
      ...goal,
      yaw: towards(head.yaw, goal.yaw),
      pitch: towards(head.pitch, goal.pitch),
      areEyesOpen: this.eyelids.shift() ?? goal.areEyesOpen,
    };
    return this.head;
  }
}
