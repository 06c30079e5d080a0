import { expect, type Page } from '@playwright/test';

/** The sandbox paints a tile when it is first asked for, and reads in its whole world before the first. */
const PAINTING = { timeout: 60_000 };

/** Waits until the map rests, and every tile in sight has come and faded in. */
export async function seeGround(page: Page) {
  const panes = page.locator('.leaflet-map-pane, .leaflet-tile-container');
  let before = '';
  await expect
    .poll(
      async () => {
        const now = await panes.evaluateAll((all) => all.map(({ style }) => style.transform).join());
        const rests = now !== '' && now === before;
        before = now;
        return rests;
      },
      { intervals: [150] },
    )
    .toBe(true);
  await expect(page.locator('.leaflet-tile-loaded').first()).toBeAttached(PAINTING);
  await expect(page.locator('.leaflet-tile:not([style*="opacity: 1"])')).toHaveCount(0, PAINTING);
}

/** From the vehicle list to the map of one that is well under way. */
export async function openMovingVehicle(page: Page) {
  const card = page
    .getByTestId('vehicle-card')
    .filter({ has: page.getByText(/^[3-9]\d km\/h/) })
    .first();
  // The cards grow by this line, and would slip away from under a press.
  await expect(card.getByText(/ hub$/)).toBeVisible();
  await card.click();
  await expect(page.getByTestId('live-marker')).toBeVisible();
}

/** Presses the list's map button once the list stands: while the screen is built, the button still takes its shape. */
export async function pressMapView(page: Page) {
  await expect(page.getByTestId('vehicle-card').first()).toBeVisible();
  await page.getByRole('button', { name: 'Map view' }).click();
}
