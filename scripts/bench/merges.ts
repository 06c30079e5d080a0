import type { Measurement } from './harness/measurement';
import { median } from './harness/percentile';
import { slowDown } from './harness/slowDown';

const ROUNDS = 7;
const POSITIONS = 5000;

/**
 * The vehicle store alone, with its workers and a screenful of listeners, each told of every position. Every vehicle
 * of the fleet reports in turn.
 */
export const measurement: Measurement = {
  vehicles: 1,
  barePage: 'scripts/bench/bare/VehicleStore.tsx',
  async measure({ context, bareUrl }) {
    const page = await context.newPage();
    await page.goto(bareUrl);
    await slowDown(page);
    const costAmong = async (fleetSize: number) =>
      (await page.evaluate<number>(`timeMerges(${fleetSize}, ${POSITIONS})`)) / POSITIONS;

    const small: number[] = [];
    const large: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      small.push(await costAmong(50));
      large.push(await costAmong(5000));
    }
    return [
      { name: 'positions merged a second', value: 1000 / median(large), budget: { atLeast: 1000 } },
      { name: 'one merge among 50 vehicles, ms', value: median(small) },
      {
        name: 'one merge among 5,000 vehicles, ms',
        value: median(large),
        budget: { atMost: median(small) * 1.5 },
      },
    ];
  },
};
