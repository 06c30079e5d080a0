import { BARE_LIST, compareScrolling } from './harness/compareScrolling';
import { lengthenList } from './harness/lengthenList';
import type { Measurement } from './harness/measurement';

/** Scrolling 500 accounts as staff, whose cards are the fullest. */
export const measurement: Measurement = {
  vehicles: 60,
  username: 'asha@marsolv.example',
  barePage: BARE_LIST,
  async measure(bench) {
    await lengthenList(bench.context, { path: 'account/listV2', field: 'accounts', count: 500 });
    return compareScrolling(bench, async () => {
      const page = await bench.openApp();
      await page.getByTestId('account-card').first().waitFor();
      return { page };
    });
  },
};
