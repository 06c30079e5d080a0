import { CARD } from './fleet/openFleet';
import { BARE_LIST, compareScrolling } from './harness/compareScrolling';
import { lengthenList } from './harness/lengthenList';
import type { Bench, Measurement } from './harness/measurement';

async function openRawMessages({ openApp }: Bench) {
  const page = await openApp();
  await page.getByPlaceholder('Search accounts...').fill('Sahyadri Roadways');
  await page.getByTestId('account-card').getByText('Sahyadri Roadways', { exact: true }).click();
  await page
    .locator(CARD)
    .filter({ hasText: 'km/h' })
    .first()
    .click({ position: { x: 60, y: 20 } });
  await page.getByTestId('raw-logs-tab').dispatchEvent('click');
  await page.getByTestId('raw-log').first().waitFor();
  return { page };
}

/** Scrolling 1,000 raw messages of a tracker. */
export const measurement: Measurement = {
  vehicles: 60,
  username: 'asha@marsolv.example',
  barePage: BARE_LIST,
  async measure(bench) {
    await lengthenList(bench.context, { path: 'idevice/logsV2', field: 'logs', count: 1000 });
    return compareScrolling(bench, () => openRawMessages(bench));
  },
};
