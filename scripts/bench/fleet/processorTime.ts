import type { CDPSession } from '@playwright/test';

/** Milliseconds that the page's thread spent on `action`; unlike the clock's, they don't grow on a busy machine. */
export async function processorTime(session: CDPSession, action: () => Promise<unknown>): Promise<number> {
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const read = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN) * 1000;
  };
  const before = await read();
  await action();
  const spent = (await read()) - before;
  await session.send('Performance.disable');
  return spent;
}
