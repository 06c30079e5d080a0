import type { Page } from '@playwright/test';
import type { Figure } from './figures';
import { percentile } from './percentile';

/** How long each frame took while `action` ran, in milliseconds. */
export async function recordFrames(page: Page, action: () => Promise<unknown>): Promise<number[]> {
  const recording = await page.evaluateHandle(() => {
    const state = { times: [] as number[], isOver: false };
    void (async () => {
      while (!state.isOver) state.times.push(await new Promise(requestAnimationFrame));
    })();
    return state;
  });
  await action();
  const times = await recording.evaluate(async (state) => {
    // The frame under way may be the longest.
    await new Promise(requestAnimationFrame);
    state.isOver = true;
    return state.times;
  });
  return times.slice(1).map((time, index) => time - (times[index] ?? time));
}

/** What smooth means: no frame over 50 ms, and 95 % of them under 20 ms. */
export const frameFigures = (name: string, frames: readonly number[]): Figure[] => [
  // Three frames of a screen with 60 a second come to a hair over 50 ms.
  { name: `${name}: longest frame, ms`, value: Math.round(percentile(frames, 1)), budget: { atMost: 50 } },
  { name: `${name}: 95 % of frames, ms`, value: percentile(frames, 0.95), budget: { atMost: 20 } },
];
