import type { Page } from '@playwright/test';
import type { Bench } from '../harness/measurement';

export const CARD = '[data-testid="vehicle-card"]';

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
  if (vehicles.length !== count) throw new Error(`The list holds ${vehicles.length} vehicles, not ${count}.`);
  return { page, vehicles };
}
