import type { Page } from '@playwright/test';
import { trackerOf } from '../sandbox/world/devices';
import { createVehicles } from '../sandbox/world/fleet/vehicles';
import { expect, test } from './harness/journey';
import { pickPeriod } from './harness/replay';
import { addNulls, watchRequests } from './harness/requests';
import { openVehicle } from './harness/vehicles';

const ASHA = 'asha@marsolv.example';
const FLEET = createVehicles(1, 60);

function sample(id: string) {
  const vehicle = FLEET.find((one) => one.id === id);
  if (!vehicle) throw new Error(`The sandbox has no vehicle ${id}`);
  return { plate: vehicle.plate, imei: trackerOf(vehicle).imei };
}

/** The first had its tracker swapped. */
const [first, second, third] = [sample('in0001'), sample('in0002'), sample('in0004')];
const withoutTracker = sample('in0045');

const rows = (page: Page) => page.getByTestId('raw-logs').getByTestId('raw-log');
const box = (page: Page, name: string) => page.getByRole('combobox', { name });

async function openTab(page: Page, { plate }: { plate: string }, tab: string) {
  await openVehicle(page, plate);
  await expect(page.getByTestId('map-tab')).toBeVisible();
  // The tab lies beyond the edge, and `click` would scroll the clipped row of pages along with the bar.
  await page.getByTestId(tab).dispatchEvent('click');
  // The page slides in.
  const content = page.getByTestId(tab === 'device-tab' ? 'device-log-card' : 'date-picker-button');
  await expect(content.first()).toBeInViewport({ ratio: 0.99 });
}

async function changeVehicle(page: Page, vehicle: { plate: string }, tab: string) {
  await page.getByRole('button', { name: /back/i }).click();
  await openTab(page, vehicle, tab);
}

async function pick(page: Page, name: string, option: string, search?: string) {
  await box(page, name).click();
  if (search) await page.getByPlaceholder('Search IMEI').fill(search);
  const item = page.getByRole('menuitem', { name: option, exact: true });
  await item.click();
  await expect(item).toBeHidden();
}

async function seeRowsOf(page: Page, { imei }: { imei: string }) {
  await expect(box(page, 'Device')).toContainText(imei);
  await expect(rows(page).first()).toContainText(imei);
}

test('staff see which trackers a vehicle has carried', async ({ page, signIn, pickAccount, step }) => {
  const cards = page.getByTestId('device-log-card');
  await addNulls(page, /attach_detach/);
  await signIn(ASHA);
  await pickAccount('Sahyadri Roadways');

  await step('A swap, newest first', async () => {
    await openTab(page, first, 'device-tab');
    await expect(cards).toContainText(['ATTACHED', 'DETACHED', 'ATTACHED']);
    await expect(cards.first()).toContainText(first.imei);
    await expect(cards.first()).toContainText(ASHA);
    await expect(cards.first()).toContainText(/\d+ \w{3} 2024, 2:30 pm/);
  });

  await step('Another vehicle has its own', async () => {
    await changeVehicle(page, second, 'device-tab');
    await expect(cards).toHaveCount(1);
    await expect(cards).toContainText(second.imei);
  });
});

test('a fleet owner has neither tab, and the catalogues are fetched once', async ({ page, signIn }) => {
  const catalogues = [
    'manufacturers/',
    'specs/listV2',
    'vehicletypes',
    'emissionstandards',
    'connectors',
    'idevice/',
  ].map((path) => ({ path, requests: watchRequests(page, path) }));
  await signIn();
  await openVehicle(page, first.plate);
  await expect(page.getByRole('tab', { name: /fuel/i })).toBeVisible();
  await expect(page.getByRole('tab', { name: /device|raw logs/i })).toHaveCount(0);
  for (const { path, requests } of catalogues) await expect.poll(() => requests, path).toHaveLength(1);
});

test('raw messages are narrowed by type, number and day, and read on the whole screen', async ({
  page,
  signIn,
  pickAccount,
  step,
}) => {
  const requests = watchRequests(page, 'idevice/logsV2');
  await addNulls(page, /idevice\//);
  await signIn(ASHA);
  await pickAccount('Sahyadri Roadways');

  await step('All types of the last seven days', async () => {
    await openTab(page, first, 'raw-logs-tab');
    await seeRowsOf(page, first);
  });

  await step('Ten positions of yesterday', async () => {
    await pick(page, 'Message Type', 'GPS');
    await pick(page, 'Show', '10');
    await pickPeriod(page, 'Day', 'Yesterday');
    await expect(rows(page)).toHaveText(Array(10).fill(/^10 Mar 2026, .* \d{15} \(gps\): \{"lat"/));
    expect(requests.map(({ url }) => ['types', 'psize'].map((key) => url.searchParams.get(key)))).toEqual([
      [null, '100'],
      ['g', '100'],
      ['g', '10'],
      ['g', '10'],
    ]);
  });

  const fullScreen = page.getByTestId('raw-logs-full-screen');
  await step('Full screen', async () => {
    await page.getByRole('button', { name: 'Full screen', exact: true }).click();
    await expect(fullScreen.getByTestId('raw-log')).toHaveCount(10);
    await page.getByRole('button', { name: 'Leave full screen' }).hover();
  });

  await step('Closed by its button, and by the back key', async () => {
    await page.getByRole('button', { name: 'Leave full screen' }).click();
    await expect(fullScreen).toBeHidden();
    await page.getByRole('button', { name: 'Full screen', exact: true }).click();
    await page.getByRole('button', { name: 'Leave full screen' }).hover();
    await page.keyboard.press('Escape');
    await expect(fullScreen).toBeHidden();
    await expect(rows(page).first()).toBeVisible();
  });
});

test('each vehicle shows its own device until one is picked', async ({ page, signIn, pickAccount, step }) => {
  await signIn(ASHA);
  await pickAccount('Sahyadri Roadways');
  await openTab(page, first, 'raw-logs-tab');
  await seeRowsOf(page, first);

  await step('A vehicle without a tracker lists nothing', async () => {
    await changeVehicle(page, withoutTracker, 'raw-logs-tab');
    await expect(page.getByText('No logs found')).toBeVisible();
  });

  await step('The second vehicle has its own', async () => {
    await changeVehicle(page, second, 'raw-logs-tab');
    await seeRowsOf(page, second);
  });

  await step('A picked device stays for the third', async () => {
    const far = sample('in0030');
    await pick(page, 'Device', far.imei, far.imei.slice(-7));
    await seeRowsOf(page, far);
    await changeVehicle(page, third, 'raw-logs-tab');
    await seeRowsOf(page, far);
  });
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test('a failed request is never answered by the messages of another', async ({
    page,
    signIn,
    pickAccount,
    sandbox,
    step,
  }) => {
    await signIn(ASHA);
    await pickAccount('Sahyadri Roadways');
    await openTab(page, first, 'raw-logs-tab');
    await seeRowsOf(page, first);

    await step('On its side the filters make way', async () => {
      await page.setViewportSize({ width: 640, height: 360 });
      await rows(page).first().scrollIntoViewIfNeeded();
      await expect(rows(page).first()).toBeInViewport({ ratio: 1 });
      await expect(box(page, 'Device')).not.toBeInViewport();
      await page.setViewportSize({ width: 360, height: 640 });
    });

    await sandbox.fail('idevice/logsV2', { code: 500, delay: 300 });

    await step('Another device has none', async () => {
      await pick(page, 'Device', second.imei);
      await expect(page.getByText('Something went wrong')).toBeVisible();
      await expect(rows(page)).toHaveCount(0);
    });

    await step('The next change asks again', async () => {
      await sandbox.recover();
      await pick(page, 'Message Type', 'OBD');
      await seeRowsOf(page, second);
    });
  });
});
