import { expect, type Page } from '@playwright/test';

/** Chooses a ready-made period in the bar over the replay. */
export async function pickPeriod(page: Page, tab: string, preset: string) {
  await page.getByTestId('date-picker-button').click();
  await page.getByRole('tab', { name: tab }).click();
  await page.getByRole('radio', { name: preset }).click();
  const submit = page.getByRole('button', { name: 'Submit' });
  await submit.click();
  await expect(submit).toBeHidden();
}
