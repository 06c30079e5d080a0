import { openFleet } from './fleet/openFleet';
import { preparePositions, tapFeed } from './fleet/positions';
import type { Measurement } from './harness/measurement';

const VEHICLES = 60;
/** An hour's, at one in ten seconds. */
const FIXES_A_VEHICLE = 360;
/** Which makes a minute of them. */
const PER_FRAME = 6;
/** A point of a trail: its record, two numbers, and its place in the list. */
const BYTES_A_POINT = 64;
/** What the engine's own caches grow by. */
const SLACK_KILOBYTES = 300;

/** What an hour of live positions leaves behind in the open list. */
export const measurement: Measurement = {
  vehicles: VEHICLES,
  async measure(bench) {
    await tapFeed(bench.context);
    const { page, vehicles } = await openFleet(bench, VEHICLES);
    const session = await bench.context.newCDPSession(page);
    const ids = vehicles.map(({ id }) => id);

    const kilobytesAfterAnHour = async () => {
      const send = await preparePositions(page, {
        ids,
        perFrame: PER_FRAME,
        frames: (FIXES_A_VEHICLE * VEHICLES) / PER_FRAME,
      });
      await send();
      await session.send('HeapProfiler.collectGarbage');
      return (await session.send('Runtime.getHeapUsage')).usedSize / 1000;
    };
    // In the first hour the engine also compiles what receives and draws the positions, which is no growth of the app's.
    const warmedUp = await kilobytesAfterAnHour();
    const growth = (await kilobytesAfterAnHour()) - warmedUp;

    const trails = (VEHICLES * FIXES_A_VEHICLE * BYTES_A_POINT) / 1000;
    return [
      {
        name: "growth by an hour's positions, kB",
        value: growth,
        budget: { atMost: trails + SLACK_KILOBYTES },
      },
    ];
  },
};
