import type { Page } from '@playwright/test';
import { button, openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';
import { openMovingVehicle } from './harness/maps';
import { pickPeriod } from './harness/replay';
import { watchRequests } from './harness/requests';

const HOUR = 3_600_000;

const setVisibility = (page: Page, state: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { configurable: true, value });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

test.describe('an app that stays open over night', () => {
  test.use({ startsAt: '2026-03-11T20:00:00+05:30' });

  test("tells of the new day's alerts, and its reports end with it", async ({
    page,
    signIn,
    passTime,
    step,
  }) => {
    await signIn();
    await openFromMenu(page, 'Reports');
    await expect(page.getByTestId('report-period')).toContainText('11 Mar 2026');
    await page.goBack();
    await openFromMenu(page, 'Alerts');
    await expect(page.getByTestId('alert-card').first()).toContainText('11 Mar');

    await passTime(14 * HOUR);
    await step('the alerts', async () => {
      await expect(page.getByTestId('alerts-period')).toContainText('12 Mar 2026');
      await expect(page.getByTestId('alert-card').first()).toContainText('12 Mar');
    });
    await step('the reports', async () => {
      await page.goBack();
      await openFromMenu(page, 'Reports');
      await expect(page.getByTestId('report-period')).toContainText('12 Mar 2026');
    });
  });

  test("shows the newest charging session and the tracker's newest message", async ({
    page,
    signIn,
    pickAccount,
    passTime,
    step,
  }) => {
    await signIn('asha@marsolv.example');
    await pickAccount('Deccan City Buses');
    await page
      .getByTestId('vehicle-card')
      .first()
      .click({ position: { x: 60, y: 20 } });
    await page.getByRole('tab', { name: /^soc/i }).click();
    await expect(page.getByTestId('charging-session').first()).toBeVisible();

    await passTime(14 * HOUR);
    await step('the raw messages', async () => {
      await page.getByRole('tab', { name: /raw logs/i }).click();
      await expect(page.getByTestId('raw-log').first()).toContainText('12 Mar');
    });
    await step('the charge', async () => {
      await page.getByRole('tab', { name: /^soc/i }).click();
      await expect(page.getByTestId('charging-session').first()).toContainText('12 Mar');
    });
  });

  test('keeps what somebody reads until there is something newer and a network', async ({
    page,
    context,
    signIn,
    pickAccount,
    passTime,
    step,
    expectErrors,
  }) => {
    expectErrors(/ERR_INTERNET_DISCONNECTED|^A network error occurred|WebSocket connection/);
    const putAway = async (time: number) => {
      await setVisibility(page, 'hidden');
      await passTime(time);
      await setVisibility(page, 'visible');
    };
    const openTab = (name: RegExp) => page.getByRole('tab', { name }).click();
    const openVehicle = async () => {
      await openFromMenu(page, 'Vehicles');
      await page
        .getByTestId('vehicle-card')
        .first()
        .click({ position: { x: 60, y: 20 } });
    };
    await signIn('asha@marsolv.example');
    await pickAccount('Deccan City Buses');

    let day = 11;
    for (const [row, path, open] of [
      ['alert-card', 'dashboard_apis/fetch', () => openFromMenu(page, 'Alerts')],
      ['raw-log', 'idevice/logsV2', () => openVehicle().then(() => openTab(/raw logs/i))],
      ['charging-session', 'alertlog/logsV2', () => openTab(/^soc/i)],
      ['notification-card', 'notification/get', () => button(page, 'Notifications').click()],
    ] as const) {
      const newest = page.getByTestId(row).first();
      await open();
      await expect(newest).toContainText(`${day} Mar`);
      const asked = watchRequests(page, path);
      await step(`${row} after a minute, and after a night without a network`, async () => {
        await putAway(HOUR / 60);
        await context.setOffline(true);
        await putAway(24 * HOUR);
        await expect(page.getByText('No Internet Connection')).toBeVisible();
        await expect(newest).toContainText(`${day} Mar`);
        expect(asked).toEqual([]);
      });
      day += 1;
      await step(`${row} with a network`, async () => {
        await context.setOffline(false);
        await expect(newest).toContainText(`${day} Mar`);
      });
    }
  });

  test('replays the last three hours before the replay opens, not before its map did', async ({
    page,
    signIn,
    passTime,
    step,
  }) => {
    const period = page.getByTestId('date-picker-button');
    await signIn();
    await openMovingVehicle(page);
    await passTime(14 * HOUR);
    await step('by default', async () => {
      await button(page, /History$/).click();
      await expect(period).toContainText('12 Mar 2026, 7:00 am - 12 Mar 2026, 10:00 am');
    });
    await step('a period that was picked stays', async () => {
      await pickPeriod(page, 'Day', 'Yesterday');
      await page.goBack();
      await passTime(24 * HOUR);
      await button(page, /History$/).click();
      await expect(period).toContainText('11 Mar 2026, 12:00 am');
    });
  });
});
