import { setTimeout as pause } from 'node:timers/promises';
import type { CDPSession } from '@playwright/test';

type Point = [x: number, y: number];

const STEP = 16;

/** Moves one finger, or two for a pinch, in straight lines. The browser's own made-up gestures move nothing. */
export async function drag(
  session: CDPSession,
  fingers: { from: Point; to: Point }[],
  milliseconds: number,
): Promise<void> {
  const touch = (type: 'touchStart' | 'touchMove', share: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: fingers.map(({ from: [x, y], to: [endX, endY] }, id) => ({
        id,
        x: x + (endX - x) * share,
        y: y + (endY - y) * share,
      })),
    });
  await touch('touchStart', 0);
  const steps = Math.ceil(milliseconds / STEP);
  for (let step = 1; step <= steps; step++)
    await Promise.all([touch('touchMove', step / steps), pause(STEP)]);
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}
