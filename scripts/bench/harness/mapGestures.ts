import type { CDPSession, Page } from '@playwright/test';
import { drag } from './drag';

/** For the map to come to rest and draw what has come into sight. */
export const SETTLING = 1200;

export async function pan(page: Page, session: CDPSession): Promise<void> {
  for (const [across, down] of [
    [120, 0],
    [0, 160],
    [-120, 0],
    [0, -160],
  ] as const) {
    await drag(session, [{ from: [190, 380], to: [190 + across, 380 + down] }], 600);
    await page.waitForTimeout(SETTLING);
  }
}

export async function pinch(page: Page, session: CDPSession): Promise<void> {
  for (const [from, to] of [
    [40, 140],
    [40, 140],
    [140, 40],
    [140, 40],
  ] as const) {
    const fingers = [-1, 1].map((side): Parameters<typeof drag>[1][number] => ({
      from: [195 + side * from, 380],
      to: [195 + side * to, 380],
    }));
    await drag(session, fingers, 600);
    await page.waitForTimeout(SETTLING);
  }
}
