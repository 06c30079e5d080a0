import type { Page } from '@playwright/test';
import { openDrivingVehicle } from './fleet/openDrivingVehicle';
import type { Figure } from './harness/figures';
import { frameFigures, recordFrames } from './harness/frames';
import { pan, pinch, SETTLING } from './harness/mapGestures';
import type { Bench, Measurement } from './harness/measurement';
import { slowDown } from './harness/slowDown';

const VEHICLES = 5000;
const REPORT_INTERVAL = 10_000;

async function openFleetMap({ openApp }: Bench): Promise<Page> {
  const page = await openApp();
  await page.getByRole('button', { name: 'Map view' }).click();
  await page.getByTestId('cluster').first().waitFor({ timeout: 180_000 });
  await page.waitForTimeout(2 * SETTLING);
  const counts = (await page.getByTestId('cluster').allInnerTexts()).map(Number);
  const shown = counts.reduce((sum, count) => sum + count, 0);
  if (shown < VEHICLES * 0.9) throw new Error(`The map shows ${shown} vehicles of ${VEHICLES}.`);

  // Into the thick of it, where a move brings the most markers.
  for (let level = 0; level < 3; level++) {
    const largest = Math.max(...(await page.getByTestId('cluster').allInnerTexts()).map(Number));
    await page
      .getByRole('img', { name: `${largest} vehicles` })
      .first()
      .click();
    await page.waitForTimeout(SETTLING);
  }
  return page;
}

/** Watches a moving vehicle on its own map, beside the phone's marker and whatever else stands there. */
async function watchVehicle({ openApp, context, sandbox }: Bench): Promise<Figure[]> {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 18.52, longitude: 73.85 });
  const page = await openApp();
  await openDrivingVehicle(page);
  await page.getByTestId('own-place').waitFor();
  const drive = async (positions: number) => {
    for (let count = 0; count < positions; count++) {
      await sandbox.moveClock(REPORT_INTERVAL);
      await page.waitForTimeout(SETTLING);
    }
  };
  // The first ones also run their code for the first time, and begin the trail.
  await drive(3);
  await slowDown(page);

  const changed = await page.locator('.leaflet-marker-pane').evaluateHandle((pane) => {
    const markers = new Set<Node>();
    new MutationObserver((changes) => {
      for (const { target, addedNodes } of changes) {
        const owner = [...pane.children].find((marker) => marker.contains(target));
        for (const marker of owner ? [owner] : addedNodes) markers.add(marker);
      }
    }).observe(pane, { subtree: true, attributes: true, childList: true, characterData: true });
    return markers;
  });
  const frames = await recordFrames(page, () => drive(10));
  const redrawn = await changed.evaluate(({ size }) => size);
  if (redrawn === 0) throw new Error('No live position arrived.');
  return [
    { name: 'markers that live positions redraw', value: redrawn, budget: { atMost: 1 } },
    ...frameFigures('following a vehicle', frames),
  ];
}

/** The fleet map under the finger, and a vehicle's map under its live positions. */
export const measurement: Measurement = {
  vehicles: VEHICLES,
  runs: 3,
  async measure(bench) {
    const page = await openFleetMap(bench);
    const session = await slowDown(page);
    const panning = await recordFrames(page, () => pan(page, session));
    const zooming = await recordFrames(page, () => pinch(page, session));
    await page.close();
    return [
      ...frameFigures('panning the fleet map', panning),
      ...frameFigures('zooming the fleet map', zooming),
      ...(await watchVehicle(bench)),
    ];
  },
};
