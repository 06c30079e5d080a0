/*
 * Runs one journey in a build with its ENVIRONMENT set to 'e2e' and checks what differs there: the
 * vehicle list is asked for by a plain fetch without the user token header, and a screen that was
 * left is gone.
 */
import { expect, test } from './harness/journey';

test.use({ build: { ENVIRONMENT: 'e2e' } });

test('a build for automated runs sends plain requests and drops the screens that are left', async ({
  page,
  signIn,
}) => {
  // Set up before signing in, which is what triggers the request.
  const list = page.waitForRequest(/vehicle\/getlist/);
  await signIn();
  expect((await list).resourceType()).toBe('fetch');
  expect((await list).headers()).not.toHaveProperty('marsolv-user-token');
  const search = page.getByPlaceholder('Search Vehicle');
  await expect(page.getByText(/^MH ?\d\d/).first()).toBeVisible();

  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: /Geofence$/ }).click();
  await expect(page.getByText('Pune hub')).toBeVisible();
  // A count of zero means removed from the document, which being hidden would not satisfy.
  await expect(search).toHaveCount(0);

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByText('Notifications', { exact: true }).click();
  const chips = ['ALL', 'FAULT CODE', 'FUEL FILLING', 'FUEL THEFT', 'GEOFENCE', 'SPEEDING'];
  await expect(page.getByRole('checkbox')).toHaveText(chips);
  await expect(page.getByTestId('notification-card').first()).toBeVisible();
});
