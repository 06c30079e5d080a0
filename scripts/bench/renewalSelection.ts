import type { Locator } from '@playwright/test';
import { waitForRest } from './fleet/openFleet';
import { lengthenList } from './harness/lengthenList';
import type { Measurement } from './harness/measurement';
import { median } from './harness/percentile';
import { slowDown } from './harness/slowDown';

const SUBSCRIPTIONS = 300;
const TICKS = 9;

/** Milliseconds from a tap on the box to the end of the frame that shows its other state. */
const timeTick = (box: Locator) =>
  box.evaluate(async (element: HTMLElement) => {
    const before = element.ariaChecked;
    const start = performance.now();
    element.click();
    do await new Promise(requestAnimationFrame);
    while (element.ariaChecked === before && performance.now() - start < 5000);
    await new Promise((resolve) => setTimeout(resolve));
    return performance.now() - start;
  });

async function timeTicks(box: Locator): Promise<number> {
  const times: number[] = [];
  for (let tick = 0; tick < TICKS; tick++) {
    times.push(await timeTick(box));
    await box.page().waitForTimeout(500);
  }
  return median(times);
}

/** Ticking subscriptions for renewal, in the longest list that the app asks for. */
export const measurement: Measurement = {
  vehicles: 60,
  username: 'deepak@vidarbha.example',
  settings: { THIRD_PARTY: 'ortex' },
  unasked: { reminders: true },
  async measure({ context, openApp }) {
    await lengthenList(context, {
      path: 'subscription/dashboard/list',
      field: 'result',
      count: SUBSCRIPTIONS,
    });
    const page = await openApp();
    await page
      .getByTestId('subscription-strip')
      .getByRole('link', { name: /renew now/i })
      .click();
    // All that can be renewed are selected at first, which is nearly all.
    await page
      .getByTestId('payment-summary')
      .getByText(/^(2[5-9]\d|300)$/)
      .waitFor();
    await waitForRest(page);
    await slowDown(page);
    const one = page.getByTestId('renewal-card').getByRole('checkbox').first();
    return [{ name: 'ticking one of 300, ms', value: await timeTicks(one), budget: { atMost: 100 } }];
  },
};
