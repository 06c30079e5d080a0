import { setTimeout as pause } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import type { Bench } from '../harness/measurement';
import { processorTime } from './processorTime';

export const CARD = '[data-testid="vehicle-card"]';

/** Milliseconds of work in a second. */
const RESTING = 20;

/** A silent network says too little: it is silent too while the page is busy with its start. */
export async function waitForRest(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  for (let second = 0; second < 30; second++) {
    if ((await processorTime(session, () => pause(1000))) < RESTING) return session.detach();
  }
  throw new Error('The page does not come to rest.');
}

/** Opens the list with this many vehicles in its first page, which spares a finger the way through all pages. */
export async function openFleet(
  { context, sandbox }: Bench,
  count: number,
): Promise<{ page: Page; vehicles: { id: string }[] }> {
  const page = await context.newPage();
  let vehicles: { id: string }[] = [];
  await page.route('**/vehicle/getlist?*', async (route) => {
    const url = route.request().url().replace('psize=20', `psize=${count}`);
    const response = await route.fetch({ url });
    const json = await response.json();
    vehicles = json.v;
    await route.fulfill({ json: { ...json, paging: { pnum: 1, psize: count, total: count } } });
  });
  await page.goto(sandbox.url);
  await page.locator(CARD).first().waitFor();
  await page.waitForLoadState('networkidle');
  await waitForRest(page);
  if (vehicles.length !== count) throw new Error(`The list holds ${vehicles.length} vehicles, not ${count}.`);
  return { page, vehicles };
}
