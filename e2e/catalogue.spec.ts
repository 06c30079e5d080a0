/*
 * Tries the app's controls on catalogue pages that need no sign-in: choices, dialogs, notices,
 * icons and above all the date range picker. The picker tests set the clock to a fixed morning
 * before the page loads, so every preset has known dates. They then go through openPicker, change
 * and submit, and read the range that the page reports back.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './harness/journey';

test('controls keep a choice, ask and notify', async ({ page, step }) => {
  await step('see every control', async () => {
    await page.goto('/?catalogue=controls');
    await expect(page.getByText('Invalid OTP Entered')).toBeVisible();
  });
  await step('choose a city', async () => {
    await page.getByRole('combobox', { name: 'Select a city' }).tap();
    await page.getByPlaceholder('Search cities').fill('KOL');
    await expect(page.getByRole('menuitem', { name: 'Pune' })).toBeHidden();
    await page.getByRole('menuitem', { name: 'Kolkata' }).tap();
    await expect(page.getByPlaceholder('Search cities')).toBeHidden();
    await expect(page.getByRole('combobox', { name: 'Select a city' })).toHaveText(/Kolkata/);
  });
  await step('answer a question', async () => {
    await page.getByRole('button', { name: 'Question' }).tap();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Yes' }).tap();
    await expect(page.getByRole('alertdialog')).toBeHidden();
  });
  await step('see a notice above a sheet', async () => {
    await page.getByRole('button', { name: 'Sliding' }).tap();
    await page.getByRole('button', { name: 'Notice above' }).tap();
    await expect(page.getByText('Above the modal')).toBeInViewport();
  });
});

test('a dialog that leaves takes no second tap', async ({ page, step }) => {
  await page.goto('/?catalogue=controls');
  await page.getByRole('button', { name: 'Question' }).tap();
  const yes = page.getByRole('button', { name: 'Yes' });
  // Waits for the dialog to be in view before time is stopped, or it could be frozen while still
  // on its way in.
  await expect(yes).toBeInViewport();
  // The clock can only be paused at a moment that is not yet past. So the page's own time is read
  // and a second is added.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  // With the clock standing still, the dialog begins to leave but cannot finish, and this
  // in-between state is what the test is about.
  await step('answer, and stop the dialog on its way', () => yes.tap());
  // Asks the browser which element would receive a tap at the middle of the button. The button
  // still has its box there, but neither it nor anything inside it may be hit.
  const isUnderFinger = await yes.evaluate((button) => {
    const { x, y, width, height } = button.getBoundingClientRect();
    return button.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });
  expect(isUnderFinger).toBe(false);
  // Lets the dialog finish leaving.
  await page.clock.resume();
  await expect(yes).toBeHidden();
});

test('icons and empty states are drawn', async ({ page, step }) => {
  await step('see the icons', async () => {
    await page.goto('/?catalogue=icons');
    await expect(page.getByText('academy_tutorial_o')).toBeVisible();
    // The names can be on the page before the fonts are. This waits until font loading is over.
    await page.evaluate(() => document.fonts.ready);
  });
  await step('see an empty state', () => page.getByText('No vehicles found').scrollIntoViewIfNeeded());
});

/** Opens the picker on a Wednesday at ten in the morning. */
async function openPicker(page: Page, opener: string) {
  // The time is set before the page loads, so its defaults are worked out from it. The offset ties
  // it to one instant wherever the test runs.
  await page.clock.setSystemTime(new Date('2026-03-11T10:00:00+05:30'));
  await page.goto('/?catalogue=dates');
  await page.getByRole('button', { name: opener }).tap();
}

const submit = (page: Page) => page.getByRole('button', { name: 'Submit' }).tap();

/** Presses the button that shows a date or time and picks another in its dialog. */
async function change(page: Page, shown: string, picked: string) {
  // The button is found by the value it shows now, so each call depends on the ones before it. The
  // exact name keeps '4 Mar 2026' from also matching '14 Mar 2026'.
  await page.getByRole('button', { name: shown, exact: true }).tap();
  const dialog = page.getByRole('dialog');
  // Native form values such as '2026-03-09' or '18:00' go into the dialog's first input, which
  // lets one helper serve dates and times.
  await dialog.locator('input').first().fill(picked);
  await dialog.getByRole('button', { name: 'OK' }).tap();
}

// Counted from Wednesday 11 March 2026. The last 7 days reach from the start of 4 March to the end
// of today, last week runs from Sunday 1 to Saturday 7 March, and last month has 28 days. The 24
// hours are matched by a pattern because the seconds move on while the test works.
for (const { tab, preset, range } of [
  {
    tab: 'Time',
    preset: 'Last 24 hours',
    range: /^10 Mar 2026, 10:00:\d\d am → 11 Mar 2026, 10:00:\d\d am$/,
  },
  { tab: 'Day', preset: 'Last 7 days', range: '4 Mar 2026, 12:00:00 am → 11 Mar 2026, 11:59:59 pm' },
  { tab: 'Week', preset: 'Last week', range: '1 Mar 2026, 12:00:00 am → 7 Mar 2026, 11:59:59 pm' },
  { tab: 'Month', preset: 'Last month', range: '1 Feb 2026, 12:00:00 am → 28 Feb 2026, 11:59:59 pm' },
]) {
  test(`"${preset}" is reported with its dates`, async ({ page, step }) => {
    await openPicker(page, 'With times');
    await step('choose', async () => {
      await page.getByRole('tab', { name: tab }).tap();
      await page.getByRole('radio', { name: preset }).tap();
      await expect(page.getByRole('radio', { name: preset })).toBeChecked();
    });
    await submit(page);
    await expect(page.getByRole('button', { name: preset })).toBeVisible();
    await expect(page.getByText(range)).toBeVisible();
  });
}

test('a custom range goes from a time of one day to a time of another', async ({ page, step }) => {
  await openPicker(page, 'Until now');
  await step('put a range together', async () => {
    // The picker starts with 4 Mar, 12:00 am to 11 Mar, 11:59 pm, and these values serve as
    // handles. After each change the start is still before the end.
    await change(page, '4 Mar 2026', '2026-03-09');
    await change(page, '12:00 am', '18:00');
    await change(page, '11 Mar 2026', '2026-03-10');
    await change(page, '11:59 pm', '09:00');
  });
  await submit(page);
  await expect(
    page.getByRole('button', { name: '9 Mar 2026, 6:00 pm - 10 Mar 2026, 9:00 am' }),
  ).toBeVisible();
  await expect(page.getByText('9 Mar 2026, 6:00:00 pm → 10 Mar 2026, 9:00:00 am')).toBeVisible();
});

test('no range ends before it starts', async ({ page, step }) => {
  await openPicker(page, 'With times');
  await step('pick a start after the end', async () => {
    // 12 March lies after the end on 11 March, so the pick is turned down and the button keeps its
    // old date.
    await change(page, '4 Mar 2026', '2026-03-12');
    await expect(page.getByText('Invalid Date')).toBeVisible();
    await expect(page.getByRole('button', { name: '4 Mar 2026', exact: true })).toBeVisible();
  });
  await step('submit an evening that ends in the morning', async () => {
    // The first message must be gone, or the check after submitting could take it for the new one.
    await expect(page.getByText('Invalid Date')).toBeHidden();
    await change(page, '4 Mar 2026', '2026-03-11');
    // The end is moved first, while the start is still midnight. The start at 18:00 then lies
    // after the end at 09:00 of the same day, and the message is expected once the range is
    // submitted.
    await change(page, '11:59 pm', '09:00');
    await change(page, '12:00 am', '18:00');
    await submit(page);
    await expect(page.getByText('Invalid Date')).toBeVisible();
  });
  await step('mend the start', async () => {
    // The start is found as 6:00 pm, so the refused range was kept for mending. 8:00 am then comes
    // before the end at 9:00 am.
    await change(page, '6:00 pm', '08:00');
    await submit(page);
    await expect(page.getByText('11 Mar 2026, 8:00:00 am → 11 Mar 2026, 9:00:00 am')).toBeVisible();
  });
});
