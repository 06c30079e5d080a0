import type { CDPSession, Page } from '@playwright/test';

/** About what lies between a developer's machine and a cheap phone. */
const SLOW_DOWN = 4;

/** Slows the page's processor down, and gives the line to the browser that this took. */
export async function slowDown(page: Page): Promise<CDPSession> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });
  return session;
}
