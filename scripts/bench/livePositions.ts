import type { Page } from '@playwright/test';
import { CARD, openFleet } from './fleet/openFleet';
import { preparePositions, tapFeed } from './fleet/positions';
import { processorTime } from './fleet/processorTime';
import { recordFrames } from './harness/frames';
import type { Bench, Measurement } from './harness/measurement';
import { median, percentile } from './harness/percentile';
import { slowDown } from './harness/slowDown';

const SMALL_FLEET = 50;
const LARGE_FLEET = 5000;
const FRAMES_A_SECOND = 60;
/** Milliseconds. A page that lets positions queue up keeps its frames too. */
const LONGEST_LAG = 100;
const RATES_A_FRAME = [384, 256, 192, 128, 96, 64, 48, 32, 24, 16, 12, 8, 6, 4, 3, 2, 1];

/**
 * The most positions a second at which 95 % of the frames stay under 20 ms; a rate gets a second try. It is looked for
 * from above: two hiccups at a low rate would hide the higher ones.
 */
async function findUnbrokenRate(page: Page, ids: string[]): Promise<number> {
  const holds = async (perFrame: number) => {
    const send = await preparePositions(page, { ids, perFrame, frames: 2 * FRAMES_A_SECOND });
    let lag = Number.POSITIVE_INFINITY;
    const frames = await recordFrames(page, async () => {
      lag = await send();
    });
    return percentile(frames, 0.95) < 20 && lag < LONGEST_LAG;
  };
  for (const perFrame of RATES_A_FRAME)
    if ((await holds(perFrame)) || (await holds(perFrame))) return perFrame * FRAMES_A_SECOND;
  return 0;
}

/** The same vehicles report on every page, those on the screen among them: only the size of the fleet differs. */
async function measurePage(page: Page, vehicles: { id: string }[]) {
  const ids = vehicles.slice(0, SMALL_FLEET).map(({ id }) => id);
  const readCards = async () => (await page.locator(CARD).allTextContents()).slice(0, 3).join();
  const before = await readCards();
  const session = await slowDown(page);
  const batch = { ids, perFrame: 20, frames: 50 };
  const costs: number[] = [];
  for (let round = 0; round < 15; round++) {
    const spent = await processorTime(session, await preparePositions(page, batch));
    costs.push(spent / (batch.perFrame * batch.frames));
  }
  const rate = await findUnbrokenRate(page, ids);
  if ((await readCards()) === before) throw new Error('The positions have not reached the cards.');
  await page.close();
  return { cost: median(costs), rate };
}

async function measureApp(bench: Bench, count: number) {
  const { page, vehicles } = await openFleet(bench, count);
  return { ...(await measurePage(page, vehicles)), vehicles };
}

/** Live positions pouring into the open list, against a page that only reads them and shows them on its cards. */
export const measurement: Measurement = {
  vehicles: LARGE_FLEET,
  barePage: 'scripts/bench/bare/LiveList.tsx',
  async measure(bench) {
    await tapFeed(bench.context);
    const small = await measureApp(bench, SMALL_FLEET);
    const large = await measureApp(bench, LARGE_FLEET);
    const barePage = await bench.context.newPage();
    await barePage.addInitScript(`globalThis.listedVehicles = ${JSON.stringify(large.vehicles)}`);
    await barePage.goto(bench.bareUrl);
    await barePage.locator(CARD).first().waitFor();
    const bare = await measurePage(barePage, large.vehicles);

    return [
      {
        name: 'positions a second at 60 frames',
        value: large.rate,
        bare: bare.rate,
        budget: { atLeast: bare.rate / 2 },
      },
      { name: 'one position among 50 vehicles, ms', value: small.cost, bare: bare.cost },
      // The same, within what two runs differ by.
      {
        name: 'one position among 5,000 vehicles, ms',
        value: large.cost,
        bare: bare.cost,
        budget: { atMost: small.cost * 1.35 },
      },
    ];
  },
};
