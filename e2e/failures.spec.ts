import type { Locator, Page } from '@playwright/test';
import { button, openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';

const tryAgain = (within: Page | Locator) => button(within, /^try again$/i).filter({ visible: true });
const failure = (page: Page) => page.getByText('Something went wrong').filter({ visible: true });

test('what fails to load says so, and loads at another try', async ({ page, sandbox, signIn, step }) => {
  const leaveGeofences = async () => {
    await page.goBack();
    await page.getByRole('checkbox', { name: /^MOVING / }).click();
  };
  const openSubscriptions = async () => {
    await page.goBack();
    await openFromMenu(page, 'Subscriptions');
  };
  const lists: [name: string, path: string, open: () => Promise<unknown>, row: string][] = [
    // Geofences are asked for with the first cards.
    ['geofences', 'geofence/listV2', () => signIn().then(() => openFromMenu(page, 'Geofence')), 'hub-card'],
    ['vehicles', 'vehicle/getlist', leaveGeofences, 'vehicle-card'],
    ['notifications', 'notification/get', () => button(page, 'Notifications').click(), 'notification-card'],
    ['subscriptions', 'dashboard/list', openSubscriptions, 'subscription-card'],
  ];
  const upright = { width: 390, height: 844 };
  for (const [name, path, open, row] of lists) {
    await step(`${name} fail`, async () => {
      await sandbox.fail(path, { code: 500 });
      await open();
      await expect(failure(page)).toBeVisible();
      await expect(page.getByTestId(row).filter({ visible: true })).toHaveCount(0);
    });
    await step(`${name} say so on a small phone held sideways`, async () => {
      await page.setViewportSize({ width: 640, height: 360 });
      await expect(tryAgain(page)).toBeInViewport({ ratio: 0.9 });
      await page.setViewportSize(upright);
    });
    await step(`${name} load`, async () => {
      await sandbox.recover();
      await tryAgain(page).click();
      await expect(page.getByTestId(row).filter({ visible: true }).first()).toBeVisible();
      await expect(failure(page)).toHaveCount(0);
    });
  }

  await step('a count of drivers fails', async () => {
    await sandbox.fail('driver/get', { code: 500 });
    await openFromMenu(page, 'Driver Management');
    await expect(tryAgain(page)).toHaveCount(3);
  });
  await step('and loads', async () => {
    const count = page.getByTestId('driver-count-onboarded');
    await sandbox.recover();
    await tryAgain(count).click();
    await expect(count).toHaveText(/^[1-9]/);
  });
});

test('each report and each tab of a vehicle says that it failed, and loads at another try', async ({
  page,
  sandbox,
  signIn,
}) => {
  const retry = button(page, /^(try again|retry)$/i).filter({ visible: true });
  const openTab = (name: RegExp) => () => page.getByRole('tab', { name }).first().click();
  const openVehicle = async () => {
    await openFromMenu(page, 'Vehicles');
    await page
      .getByTestId('vehicle-card')
      .first()
      .click({ position: { x: 60, y: 20 } });
    await openTab(/^fuel$/i)();
  };
  const pages: [path: string, open: () => Promise<unknown>, content: string][] = [
    ['dashboard_apis/fetch', () => openFromMenu(page, 'Reports'), 'utilization-card'],
    ['reports/hubV2', openTab(/hub to hub/i), 'hub-report-card'],
    ['reports/odometer', openTab(/vehicle odo/i), 'odo-card'],
    ['reports/hubstoppageV2', openTab(/hub stoppage/i), 'hub-stoppage-card'],
    ['fuel/infoV2', openVehicle, 'level-chart'],
    ['dashboard_apis/fetch', openTab(/^performance$/i), 'mileage-report'],
  ];
  await signIn();
  await expect(page.getByTestId('vehicle-card').first()).toBeVisible();
  for (const [path, open, content] of pages) {
    await test.step(`${content} after ${path}`, async () => {
      const shown = page.getByTestId(content).filter({ visible: true });
      await sandbox.fail(path, { code: 500 });
      await open();
      await expect(retry.first()).toBeVisible();
      await expect(shown).toHaveCount(0);
      await sandbox.recover();
      await retry.first().click();
      await expect(shown.first()).toBeVisible();
    });
  }
});

test('one odd record among twenty costs one card', async ({ page, signIn, step, expectErrors }) => {
  expectErrors(/./);
  const plainRow = page.getByTestId('plain-row').filter({ visible: true });
  await page.route(/vehicle\/getlist/, async (route) => {
    const answer = await (await route.fetch()).json();
    if (answer.v[1]) answer.v[1].tag = { odd: true };
    answer.v.splice(3, 0, null);
    await route.fulfill({ json: answer });
  });
  await page.route(/notification\/get/, async (route) => {
    const answer = await (await route.fetch()).json();
    answer.result.data[1].notificationData.vehicle = { odd: true };
    answer.result.data.splice(3, 0, null);
    await route.fulfill({ json: answer });
  });
  await step('of the vehicles', async () => {
    await signIn();
    await expect(plainRow).toHaveCount(1);
    await expect(page.getByTestId('vehicle-card').nth(2)).toBeVisible();
  });
  await step('of the notifications, by the name of its vehicle', async () => {
    await button(page, 'Notifications').click();
    await expect(plainRow).toHaveText(/^MH ?\d\d/);
    await expect(page.getByTestId('notification-card').nth(2)).toBeVisible();
  });
});

test("a vehicle's tab that can't be drawn keeps its button clear of the sheet, and an alert can be closed", async ({
  page,
  signIn,
  deliver,
  expectErrors,
}) => {
  expectErrors(/./);
  const isCode = ({ pathname }: URL) => pathname.endsWith('.js');
  const sheet = page.getByTestId('vehicle-sheet');
  await page.setViewportSize({ width: 640, height: 360 });
  await signIn();
  await page
    .getByTestId('vehicle-card')
    .first()
    .click({ position: { x: 60, y: 20 } });
  await expect(sheet).toBeVisible();

  await page.route(isCode, (route) => route.abort());
  await page.getByRole('tab', { name: /^fuel$/i }).click();
  await expect(button(page, 'Retry')).toBeVisible();
  await page.unroute(isCode);
  await button(page, 'Retry').click();
  await expect(page.getByTestId('fuel-tab')).toBeVisible();
  await expect(sheet).toBeVisible();

  await page.route(isCode, (route) => route.abort());
  await deliver('push', { subtype: 'idling', loc: [18.5, 73.8] });
  await expect(button(page, 'Retry')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByTestId('fuel-tab')).toBeVisible();
});
