import type { Page } from '@playwright/test';
import { CARD } from './fleet/openFleet';
import type { Figure } from './harness/figures';
import { frameFigures, recordFrames } from './harness/frames';
import { pan, pinch, SETTLING } from './harness/mapGestures';
import type { Measurement } from './harness/measurement';
import { slowDown } from './harness/slowDown';

const GEOFENCES = 5000;
/** In the name of one that comes with the last pages. */
const LAST = ` ${GEOFENCES},`;

async function underTheFinger(page: Page, map: string): Promise<Figure[]> {
  await page.waitForTimeout(3 * SETTLING);
  const session = await slowDown(page);
  // The first ones also run the map's code for the first time.
  await pinch(page, session);
  const panning = await recordFrames(page, () => pan(page, session));
  const zooming = await recordFrames(page, () => pinch(page, session));
  await page.close();
  return [...frameFigures(`panning ${map}`, panning), ...frameFigures(`zooming ${map}`, zooming)];
}

/** The fleet map from near, where it draws geofences. */
async function openFleetMap(page: Page): Promise<Page> {
  await page.getByRole('button', { name: 'Map view' }).click();
  await page.getByPlaceholder('Search hubs').fill('Pune hub');
  await page.getByRole('button', { name: 'View', exact: true }).click();
  await page.getByTestId('fleet-map').getByText('Pune hub').waitFor();
  return page;
}

/** A vehicle's map draws them from any height: this goes up until hundreds are in sight. */
async function openVehicleMap(page: Page): Promise<Page> {
  await page.locator(CARD).first().click();
  await page.getByTestId('live-marker').waitFor();
  await page.mouse.move(100, 540);
  for (let step = 0; step < 3; step++) {
    await page.waitForTimeout(SETTLING);
    await page.mouse.wheel(0, 200);
  }
  return page;
}

/** The draw screen opens on the whole country: every geofence is in sight. */
async function openDrawingMap(page: Page): Promise<Page> {
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByText('Geofence', { exact: true }).click();
  await page.getByPlaceholder('Search geofence').fill(LAST);
  await page.getByTestId('hub-card').getByText(LAST).waitFor();
  await page.getByRole('button', { name: 'Add geofence' }).click();
  await page.getByRole('button', { name: 'Mark Geofence' }).click();
  await page.getByTestId('drawing-map').waitFor();
  return page;
}

/** The maps of an account with thousands of geofences. */
export const measurement: Measurement = {
  vehicles: 60,
  runs: 3,
  async measure({ sandbox, openApp }) {
    await sandbox.addGeofences(sandbox.sampleUsers[0]?.username ?? '', GEOFENCES);
    return [
      ...(await underTheFinger(await openFleetMap(await openApp()), 'the fleet map from near')),
      ...(await underTheFinger(await openVehicleMap(await openApp()), "a vehicle's map from afar")),
      ...(await underTheFinger(await openDrawingMap(await openApp()), 'the drawing map from afar')),
    ];
  },
};
