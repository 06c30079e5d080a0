import type { Page } from '@playwright/test';
import { openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const confirm = (page: Page) => button(page, 'Yes').click();

test('a login that other sessions block is freed and completed', async ({ page, sandbox, step }) => {
  const arun = sandbox.sampleUsers.find(({ username }) => username.startsWith('arun'));
  if (!arun) throw new Error('No user with sessions elsewhere');
  await page.goto('/');

  await step('sign in', async () => {
    await page.getByPlaceholder(/mobile number or email/i).fill(arun.username);
    await page.getByPlaceholder('Password').fill(arun.password);
    await button(page, 'login').click();
    await expect(page.getByText('2 sessions already running')).toBeVisible();
  });

  await step('end one of them, which is not enough', async () => {
    await button(page, 'Log Out').first().click();
    await confirm(page);
    await expect(page.getByText('1 sessions already running')).toBeVisible();
  });

  await step('end the other one', async () => {
    await button(page, 'Log Out').first().click();
    await confirm(page);
    await expect(page.getByText('Logged out from the chosen sessions')).toBeVisible();
    await expect(button(page, 'Menu')).toBeVisible();
  });
});

test("ending this phone's session signs out only once the server has ended it", async ({
  page,
  signIn,
  sandbox,
  step,
  expectErrors,
}) => {
  await signIn();
  await step('the list comes at the second try', async () => {
    expectErrors(/status of 500/);
    await sandbox.fail('active_sessions', { status: 500, times: 1 });
    await openFromMenu(page, 'Session Management');
    await expect(button(page, 'Exit This Session')).toBeDisabled();
    await button(page, 'Try again').click();
    await expect(page.getByText('Current Session')).toBeVisible();
  });

  await step('try while the server fails', async () => {
    await sandbox.fail('logout_sessions_after_login', { status: 500, times: 1 });
    await button(page, 'Exit This Session').click();
    await confirm(page);
    await expect(page.getByRole('alert').filter({ hasText: /request failed/i })).toBeVisible();
    await expect(page.getByText('Current Session')).toBeVisible();
  });

  await step('try again', async () => {
    await button(page, 'Exit This Session').click();
    await confirm(page);
    await expect(page.getByPlaceholder(/mobile number or email/i)).toBeVisible();
  });
});

test("a slow answer for one person doesn't reach the next", async ({ page, signIn, sandbox, step }) => {
  const next = sandbox.sampleUsers.find(({ username }) => username.startsWith('farhan'));
  if (!next) throw new Error('No second user');
  const isPhoneUpdate = (url: URL) => url.pathname.endsWith('user/update') && url.searchParams.has('lang');
  const held = Promise.withResolvers<void>();
  const released = Promise.withResolvers<void>();
  await page.route(isPhoneUpdate, async (route) => {
    const response = await route.fetch();
    held.resolve();
    await released.promise;
    await route.fulfill({ response });
  });
  await signIn();

  await step('save a phone and leave before the answer', async () => {
    await openFromMenu(page, 'View Profile');
    await button(page, 'Edit Notification Phone').click();
    await page.getByPlaceholder(/enter phone number/i).fill('9822099999');
    await button(page, 'Update').click();
    await held.promise;
    await button(page, 'Close').last().click();
    await expect(button(page, 'Update')).toBeHidden();
    await button(page, 'Back').click();
    await openFromMenu(page, 'Session Management');
    await expect(page.getByText('Current Session')).toBeVisible();
    await button(page, 'Exit This Session').click();
    await confirm(page);
  });

  await step('sign in as somebody else', async () => {
    await page.getByPlaceholder(/mobile number or email/i).fill(next.username);
    await page.getByPlaceholder('Password').fill(next.password);
    await button(page, 'login').click();
    await button(page, 'Menu').click();
    const answered = page.waitForEvent('requestfinished', (request) => isPhoneUpdate(new URL(request.url())));
    released.resolve();
    await answered;
    await page.getByText('View Profile').click();
    await expect(page.getByRole('heading', { name: 'Profile Settings' })).toBeVisible();
    await expect(page.getByText(next.username).last()).toBeVisible();
    await expect(page.getByText(/meera/i)).toHaveCount(0);
  });
});
