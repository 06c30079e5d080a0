/*
 * Picks Canadian French from the menu and sees the list change, then reloads and checks that both
 * the list and the language header of its request stay French, and last reads a French alert. The
 * steps run in order on one page, each starting where the one before left off.
 */
import { expect, test } from './harness/journey';

test('French, once chosen, holds after a restart', async ({ page, signIn, step }) => {
  const menu = page.getByRole('button', { name: /Menu$/ });
  await signIn('farhan@sahyadri.example');

  await step('the list follows the choice at once', async () => {
    await menu.click();
    await page.getByRole('button', { name: /English/ }).click();
    await page.getByText('Français Québécois (CA)').click();
    await expect(page.getByText('Alertes', { exact: true })).toBeVisible();
    await expect(page.getByText(/^EN ROUTE/).first()).toBeAttached();
  });

  await step('after a restart the list and its request are in French', async () => {
    // The wait is set up before the reload, as the request may go out while the page is still
    // loading.
    const listRequest = page.waitForRequest(/vehicle\/getlist/);
    await page.reload();
    expect((await listRequest).headers()['marsolv-user-lang']).toBe('fr_ca');
    await expect(page.getByText(/^EN ROUTE/).first()).toBeVisible();
  });

  await step("an alert's sentence is French, with its figures", async () => {
    await menu.click();
    await page.getByText('Alertes', { exact: true }).click();
    await page.getByRole('tab', { name: /^EXCÈS DE VITESSE [\d,]+$/ }).click();
    await expect(page.getByTestId('alert-card').first()).toContainText(
      /Excès de vitesse pendant (\d+ (heure|minute|seconde)s? )+à \d+ km\/h/,
    );
  });
});
