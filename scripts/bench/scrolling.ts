import type { Page } from '@playwright/test';
import { CARD, openFleet, waitForRest } from './fleet/openFleet';
import { processorTime } from './fleet/processorTime';
import { drag } from './harness/drag';
import type { Figure } from './harness/figures';
import { frameFigures, recordFrames } from './harness/frames';
import type { Measurement } from './harness/measurement';
import { median } from './harness/percentile';
import { slowDown } from './harness/slowDown';

const VEHICLES = 5000;
const ROUNDS = 5;
const STROKES = 16;
const STROKE = { from: [200, 740], to: [200, 240] } satisfies Parameters<typeof drag>[1][number];

async function scroll(page: Page): Promise<Figure[]> {
  const session = await slowDown(page);
  let frames: number[] = [];
  const work = await processorTime(session, async () => {
    frames = await recordFrames(page, async () => {
      for (let stroke = 0; stroke < STROKES; stroke++) await drag(session, [STROKE], 400);
    });
  });
  const distance = await page.getByTestId('vehicle-list').evaluate(({ scrollTop }) => scrollTop);
  if (distance < STROKES * 250) throw new Error(`The list has moved by ${distance} pixels only.`);
  await page.close();
  return [
    ...frameFigures('scrolling 5,000', frames),
    { name: 'work for 1,000 pixels, ms', value: (work / distance) * 1000 },
  ];
}

/** Stroke after stroke down a list that holds the whole of a large fleet. App and bare page take turns. */
export const measurement: Measurement = {
  vehicles: VEHICLES,
  barePage: 'scripts/bench/bare/LongList.tsx',
  async measure(bench) {
    const app: Figure[][] = [];
    const bare: Figure[][] = [];
    for (let round = 0; round < ROUNDS; round++) {
      const { page, vehicles } = await openFleet(bench, VEHICLES);
      app.push(await scroll(page));

      const barePage = await bench.context.newPage();
      await barePage.addInitScript(`globalThis.listedVehicles = ${JSON.stringify(vehicles)}`);
      await barePage.goto(bench.bareUrl);
      await barePage.locator(CARD).first().waitFor();
      await waitForRest(barePage);
      bare.push(await scroll(barePage));
    }
    const middle = (rounds: Figure[][], line: number) =>
      median(rounds.map((figures) => figures[line]?.value ?? Number.NaN));
    return (app[0] ?? []).map((figure, line) => ({
      ...figure,
      value: middle(app, line),
      bare: middle(bare, line),
    }));
  },
};
