import type { Page } from '@playwright/test';
import { CARD, waitForRest } from '../fleet/openFleet';
import { processorTime } from '../fleet/processorTime';
import { drag } from './drag';
import { againstBare, type Figure } from './figures';
import { recordFrames } from './frames';
import type { Bench } from './measurement';
import { middleMean, percentile } from './percentile';
import { slowDown } from './slowDown';

/** What a measurement that compares its scrolling names as its `barePage`. */
export const BARE_LIST = 'scripts/bench/bare/LongList.tsx';

const ROUNDS = 5;
const STROKES = 16;
const STROKE = { from: [200, 740], to: [200, 240] } satisfies Parameters<typeof drag>[1][number];

/** Milliseconds between two pictures of a screen that shows 60 a second. A frame lasts for a whole number of these. */
const TICK = 17;
/** One tick more than the bare page, and what two runs differ by. Cards drawn four at a time, not two, take more. */
const SLACK = 1.5 * TICK;

/** Each with what it may be, measured by the bare page's. */
const LINES = [
  ['work', 'work for 1,000 pixels, ms', { times: 1.35 }],
  ['longest', 'longest frame of a stroke, ms', { times: 1.3, slack: SLACK }],
  ['usual', '95 % of frames, ms', { times: 1.3 }],
] as const;

type Scroll = Record<(typeof LINES)[number][0], number>;

/** The longest frame of each stroke, on average: that of all strokes changes by three ticks from run to run. */
function longestOfStroke(frames: readonly number[]): number {
  const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);
  const strokeTime = sum(frames) / STROKES;
  const longest = Array.from({ length: STROKES }, () => 0);
  let start = 0;
  for (const frame of frames) {
    const stroke = Math.min(Math.floor(start / strokeTime), STROKES - 1);
    longest[stroke] = Math.max(longest[stroke] ?? 0, frame);
    start += frame;
  }
  return sum(longest) / STROKES;
}

async function scroll(page: Page): Promise<Scroll> {
  await waitForRest(page);
  const session = await slowDown(page);
  let frames: number[] = [];
  const work = await processorTime(session, async () => {
    frames = await recordFrames(page, async () => {
      for (let stroke = 0; stroke < STROKES; stroke++) await drag(session, [STROKE], 400);
    });
  });
  const distance = await page
    .locator('div')
    .evaluateAll((all) => Math.max(...all.map(({ scrollTop }) => scrollTop)));
  if (distance < STROKES * 250) throw new Error(`The list has moved by ${distance} pixels only.`);
  await page.close();
  return {
    work: (work / distance) * 1000,
    longest: longestOfStroke(frames),
    usual: percentile(frames, 0.95),
  };
}

/** What the bare page lists beside a list of other things. */
const madeUpVehicles = () =>
  Array.from({ length: 500 }, (_, index) => ({
    id: `vehicle${index}`,
    tag: `MH 12 AB ${1000 + index}`,
    status: 'MOVING',
    account_name: 'Sahyadri Roadways',
    odom: { vehicle_odo_km: 100 * index },
    last_state: { sp: index % 80, timestamp: Date.now() },
  }));

/** Stroke after stroke down the list that `open` shows, and down the bare page's. The two take turns. */
export async function compareScrolling(
  { context, bareUrl }: Bench,
  open: () => Promise<{ page: Page; vehicles?: object[] }>,
): Promise<Figure[]> {
  const app: Scroll[] = [];
  const bare: Scroll[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const { page, vehicles = madeUpVehicles() } = await open();
    app.push(await scroll(page));

    const barePage = await context.newPage();
    await barePage.addInitScript(`globalThis.listedVehicles = ${JSON.stringify(vehicles)}`);
    await barePage.goto(bareUrl);
    await barePage.locator(CARD).first().waitFor();
    bare.push(await scroll(barePage));
  }
  return LINES.map(([field, name, limit]) => {
    const middle = (scrolls: Scroll[]) => middleMean(scrolls.map((one) => one[field]));
    return againstBare(name, middle(app), middle(bare), limit);
  });
}
