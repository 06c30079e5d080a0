import type { Page } from '@playwright/test';
import { pickPeriod } from '../../e2e/harness/replay';
import { openDrivingVehicle } from './fleet/openDrivingVehicle';
import type { Figure } from './harness/figures';
import { frameFigures, recordFrames } from './harness/frames';
import type { Bench, Measurement } from './harness/measurement';
import { median } from './harness/percentile';
import { slowDown } from './harness/slowDown';

const ROUNDS = 5;
const PLAYING = 10_000;
/** For the map to come to rest. */
const SETTLING = 2000;

async function timeSimplification({ context, bareUrl }: Bench): Promise<Figure[]> {
  const page = await context.newPage();
  await page.goto(bareUrl);
  await slowDown(page);
  const timeFor = async (count: number) => {
    const times: number[] = [];
    for (let round = 0; round < ROUNDS; round++)
      times.push(await page.evaluate<number>(`timeProcessing(${count})`));
    return median(times);
  };
  const figures = [
    { name: 'simplifying 100,000 points, ms', value: await timeFor(100_000), budget: { atMost: 2000 } },
    // Five hours of driving: the most that the app takes on at once.
    { name: 'simplifying a window of 1,800 points, ms', value: await timeFor(1800), budget: { atMost: 50 } },
  ];
  await page.close();
  return figures;
}

/** Plays from a share of the period on, and fails if the time doesn't move. */
async function play(page: Page, share: number): Promise<number[]> {
  const slider = page.getByRole('slider', { name: 'Replay time' });
  const { width = 0 } = (await slider.boundingBox()) ?? {};
  await slider.click({ position: { x: width * share, y: 25 } });
  await page.waitForTimeout(SETTLING);
  const before = await slider.getAttribute('aria-valuenow');
  await page.getByTestId('history-play-button').click();
  const frames = await recordFrames(page, () => page.waitForTimeout(PLAYING));
  await page.getByTestId('history-pause-button').click();
  if ((await slider.getAttribute('aria-valuenow')) === before) throw new Error('The replay stood still.');
  return frames;
}

/** Thinning out a track; loading a month; playing that month, and a day with its many more points. */
export const measurement: Measurement = {
  vehicles: 60,
  runs: 3,
  barePage: 'scripts/bench/bare/TrackProcessing.tsx',
  async measure(bench) {
    const simplification = await timeSimplification(bench);
    const page = await bench.openApp();
    const isWhole = page.getByTestId('fetchCompletedView');
    await openDrivingVehicle(page);
    await page.getByRole('button', { name: /History$/ }).click();
    await isWhole.waitFor({ state: 'attached' });
    await slowDown(page);

    const asked = page.waitForRequest(/\/history\//).then(() => performance.now());
    const shown = asked
      .then(() => page.getByTestId('map-history-vehicle-marker').waitFor({ state: 'attached' }))
      .then(() => performance.now());
    await pickPeriod(page, 'Month', 'Last 30 days');
    await isWhole.waitFor({ state: 'attached', timeout: 180_000 });
    const loading = [
      { name: 'a month: until its first hours show, ms', value: (await shown) - (await asked) },
      { name: 'a month: until all of it shows, ms', value: performance.now() - (await asked) },
    ];
    const month = await play(page, 0.9);

    await pickPeriod(page, 'Day', 'Yesterday');
    await isWhole.waitFor({ state: 'attached' });
    const day = await play(page, 0.45);
    return [
      ...simplification,
      ...loading,
      ...frameFigures('replaying a month', month),
      ...frameFigures('replaying a day', day),
    ];
  },
};
