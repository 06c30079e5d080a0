import type { Page } from '@playwright/test';
import { openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';

const home = (page: Page) => page.getByTestId('vehicle-card').first();
const loginForm = (page: Page) => page.getByPlaceholder(/mobile number or email/i);

/** What the phone does when somebody opens a link while the app runs. */
const openLink = (page: Page, link: string) =>
  page.evaluate((url) => {
    const phone = globalThis as unknown as {
      marsolvPlatform: { deliver(kind: string, value: string): void };
    };
    phone.marsolvPlatform.deliver('url', url);
  }, link);

test('a session that ends during use says so once and leads back to the login', async ({
  page,
  signIn,
  sandbox,
  step,
}) => {
  await step('sign in', async () => {
    // The last requests of the start follow the cards, and would be refused before the tap.
    const started = ['idevice/listV2', 'getnearestgeofencedistance'].map((path) =>
      page.waitForResponse((answer) => answer.url().includes(path), { timeout: 0 }),
    );
    await signIn();
    await Promise.all(started);
    await expect(home(page)).toBeVisible();
  });
  await step('the session ends elsewhere', async () => {
    await sandbox.endSessions(sandbox.sampleUsers[0]?.username ?? '');
    // Asks for the list and for its counts, and both are refused.
    await page.getByRole('checkbox', { name: /^MOVING/ }).click();
    await expect(page.getByText('Please login again.')).toBeVisible();
    await expect(page.getByText('Your session has expired.')).toHaveCount(1);
  });
  await step('the app starts anew', async () => {
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(loginForm(page)).toBeVisible();
  });
});

test('the banner follows the network', async ({ page, context, signIn, step, expectErrors }) => {
  // The second is an icon font's that the page asks for while it is offline.
  expectErrors(/ERR_INTERNET_DISCONNECTED|^A network error occurred/);
  await signIn();
  await expect(home(page)).toBeVisible();
  const banner = page.getByText('No Internet Connection');
  await step('offline', async () => {
    await context.setOffline(true);
    await expect(banner).toBeVisible();
  });
  await step('a screen opened offline waits', async () => {
    await openFromMenu(page, 'View Profile');
    await expect(page.getByRole('progressbar')).toBeVisible();
  });
  await step('online again', async () => {
    await context.setOffline(false);
    await expect(banner).toBeHidden();
    await expect(page.getByText('Password Management')).toBeVisible();
  });
});

for (const path of ['no-token', 'expired', 'loop', 'nowhere']) {
  test(`a link that leads nowhere gives the way back: ${path}`, async ({
    page,
    sandbox,
    signIn,
    step,
    expectErrors,
  }) => {
    expectErrors(/status of 404|ERR_TOO_MANY_REDIRECTS|CORS|ERR_FAILED/);
    const link = `http://go.localhost:${new URL(sandbox.url).port}/${path}`;
    await signIn();

    await step('opened while the app runs', async () => {
      await openLink(page, link);
      await expect(page.getByText('Something Went Wrong')).toBeVisible();
      await expect(home(page)).toBeVisible();
    });
    await step('starts the app', async () => {
      await page.goto(`/?link=${encodeURIComponent(link)}`);
      await expect(home(page)).toBeVisible();
    });
  });
}

test("a link that starts the app asks in the name of the person's account", async ({
  page,
  sandbox,
  signIn,
}) => {
  await signIn();
  await expect(home(page)).toBeVisible();
  const details = page.waitForRequest(/entity\/details\/alert_log/);
  const link = `http://go.localhost:${new URL(sandbox.url).port}/in/alert`;
  await page.goto(`/?link=${encodeURIComponent(link)}`);
  expect(new URL((await details).url()).searchParams.get('acc_id')).toMatch(/^\d+$/);
  await expect(page.getByRole('heading', { name: 'Idling Details' })).toBeVisible();
});

test('a notice of maintenance stands above the list only once it is announced', async ({
  page,
  sandbox,
  signIn,
  step,
}) => {
  const bannerText = 'Reports may arrive late tonight because of planned maintenance.';
  await step('no notice', async () => {
    await signIn();
    await expect(home(page)).toBeVisible();
    await expect(page.getByText(bannerText)).toBeHidden();
  });
  await step('the next start shows it', async () => {
    await sandbox.announce({ bannerText, bannerType: 'warning', clickableText: 'Read more' });
    await page.reload();
    await expect(page.getByText(bannerText)).toBeVisible();
  });
});
