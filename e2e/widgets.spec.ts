/*
 * Drives the catalogue's chart and fleet widget pages in a browser, with touches aimed at shares
 * of an element's drawn size. Within a test the steps form one chain on one page: each begins with
 * what the step before left on screen, so they can't be reordered or run alone. The widget test
 * takes its measure from the vehicle list, whose plates give the expected total and the set that
 * the table's rows must come from.
 */
import type { Locator, Page } from '@playwright/test';
import { drag } from '../scripts/bench/harness/drag';
import { expect, test } from './harness/journey';

/** The place at these shares of an element's width and height. */
async function placeIn(element: Locator, right: number, down: number) {
  // The box is measured against the viewport, so scrolling has to come first, or the place could
  // lie where no touch lands.
  await element.scrollIntoViewIfNeeded();
  const box = await element.boundingBox();
  if (!box) throw new Error('The element is not drawn');
  return [box.x + right * box.width, box.y + down * box.height] as const;
}

/** The plates of the fleet, as the vehicle list knows them. */
async function listPlates(page: Page, query: string): Promise<string[]> {
  // The last part of the query's path falls away and ".." climbs one more: from
  // /x/dashboard_apis/fetch this gives /x/vehicle/getlist. The base's own parameters are lost on
  // the way, so the token is copied over by hand.
  const url = new URL('../vehicle/getlist?pnum=1&psize=500', query);
  url.searchParams.set('token', new URL(query).searchParams.get('token') ?? '');
  const { v } = await (await page.request.get(url.href)).json();
  return v.map(({ plate }: { plate: string }) => plate);
}

test('a chart says what a tap means and shows more of a smaller part', async ({ page, step }) => {
  const plot = page.getByTestId('chart-plot').first();
  await step('see 5,000 points', async () => {
    await page.goto('/?catalogue=charts');
    await expect(page.getByText('29 Mar').first()).toBeVisible();
  });
  await step('tap an event', async () => {
    await page.touchscreen.tap(...(await placeIn(plot, 0.52, 0.43)));
    await expect(page.getByText(/Stolen down to: \d+ L/)).toBeVisible();
  });
  await step('zoom in with a double tap', async () => {
    // Measured once for both taps, so that they hit the same point with no measuring in between to
    // slow the second.
    const place = await placeIn(plot, 0.52, 0.43);
    await page.touchscreen.tap(...place);
    await page.touchscreen.tap(...place);
    await expect(page.getByText(/Stolen/)).toBeHidden();
    await expect(page.getByText('17 Mar')).toBeVisible();
  });
  await step('pinch down to hours', async () => {
    const [x, y] = await placeIn(plot, 0.5, 0.5);
    // Both fingers start 8 pixels from the middle and end 150 from it, so the gap grows from 16 to
    // 300 pixels, nearly 19 times.
    const fingers = [-1, 1].map((side): Parameters<typeof drag>[1][number] => ({
      from: [x + 8 * side, y],
      to: [x + 150 * side, y],
    }));
    await drag(await page.context().newCDPSession(page), fingers, 500);
    await expect(page.getByText(/^\d+:00 [ap]m$/).first()).toBeInViewport();
  });
});

test('widgets show the fleet, page through it and recover from a failure', async ({
  page,
  sandbox,
  signIn,
  step,
}) => {
  await signIn();
  // Set before the page opens, so that the widgets' very first requests fail.
  await sandbox.fail('dashboard_apis/fetch', { code: 500, msg: 'The reports are resting' });
  // Listens before the page opens, or the request could pass unseen. Its address later lends the
  // host and token to listPlates.
  const firstQuery = page.waitForRequest(/dashboard_apis\/fetch/);
  await page.goto('/?catalogue=fleetWidgets');
  const plates = await listPlates(page, (await firstQuery).url());
  const retry = page.getByRole('button', { name: 'Retry' });

  await step('see why nothing came', () => expect(page.getByText('The reports are resting')).toHaveCount(4));
  await step('try again', async () => {
    await sandbox.recover();
    // Waiting for the count after each press keeps the next one off a button that is about to
    // vanish. With four failures the counts run 3, 2, 1, 0.
    for (const left of [3, 2, 1, 0]) {
      await retry.last().click();
      await expect(retry).toHaveCount(left);
    }
    await expect(page.getByTestId('widget-stat')).toHaveText(String(plates.length));
  });
  await step('tap a slice', async () => {
    await page.touchscreen.tap(...(await placeIn(page.getByTestId('chart-donut'), 0.52, 0.15)));
    await expect(page.getByText(/^[\w ]+: \d+$/)).toBeVisible();
  });
  await step('share a picture of the chart', async () => {
    await page.getByRole('button', { name: 'Chart menu' }).first().click();
    const download = page.waitForEvent('download');
    await page.getByRole('menuitem', { name: 'Share Chart' }).click();
    expect((await download).suggestedFilename()).toMatch(/^chart-\d+\.png$/);
    await page.getByRole('button', { name: 'OK' }).click();
  });
  await step('see the same figures as a table', async () => {
    // The menu isn't opened here: it has to be still open from the sharing step.
    await page.getByRole('menuitem', { name: 'Table' }).click();
    await expect(page.getByRole('columnheader', { name: 'Distance' })).toBeVisible();
  });
  await step('scroll to the next page', async () => {
    const lines = page.getByTestId('driven-line');
    await expect(lines).toHaveCount(10);
    await lines.last().scrollIntoViewIfNeeded();
    // Index 19 is the twentieth line, so a second page of ten has been added to the first.
    await expect(lines.nth(19)).toBeAttached();
    const shown = await lines.locator('> :first-child').allTextContents();
    // A page fetched twice would repeat plates and make the set smaller than the list.
    expect(new Set(shown).size).toBe(shown.length);
    expect(plates).toEqual(expect.arrayContaining(shown));
  });
});
