import type { Measurement } from './harness/measurement';
import { median, percentile } from './harness/percentile';
import { slowDown } from './harness/slowDown';

/** What the app makes of the faces that the camera has found in a frame. Finding them is the device's work. */
export const measurement: Measurement = {
  vehicles: 1,
  barePage: 'scripts/bench/bare/FaceAnalysis.tsx',
  async measure({ context, bareUrl }) {
    const page = await context.newPage();
    await page.goto(bareUrl);
    await slowDown(page);
    const { judged, saved } = await page.evaluate<Record<'judged' | 'saved', number[]>>('timeAnalysis()');
    return [
      { name: 'judging a frame: 99 % of frames, ms', value: percentile(judged, 0.99), budget: { atMost: 5 } },
      { name: 'the frame that becomes a picture, ms', value: median(saved) },
    ];
  },
};
