import type { Page } from '@playwright/test';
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
  await button(page, 'Menu').click();
  await page.getByText('Session Management').first().click();
  await expect(page.getByText('Current Session')).toBeVisible();

  await step('try while the server fails', async () => {
    expectErrors(/status of 500/);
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
