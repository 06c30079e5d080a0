/*
 * Checks the alerts list against its own counts: the number on a type's chip must agree with the
 * cards that scrolling brings up, with the rows of the exported sheet and with the list of a
 * single vehicle. A second group runs in a partner's build and follows the night-driving rule from
 * its form through a refusal to the saved state. Chips are read by their text, and because count
 * and list load separately, many comparisons are repeated until both have settled.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { strFromU8, unzipSync } from 'fflate';
import { signInAndAsk } from './harness/alerts';
import { openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';
import { alterAnswers } from './harness/requests';

/**
 * Anchored at the end alone, so text before the name, such as that of an icon, does no harm. A
 * name that merely ends in the same words matches as well.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`${name}$`, 'i') });
/**
 * The count is part of a chip's name, so the pattern takes any number, with or without commas.
 */
const chip = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(`^${name} [\\d,]+$`) });
const cards = (page: Page) => page.getByTestId('alert-card');
/**
 * Drops whatever is not a digit, so "OVERSPEED 1,204" gives 1204. This works for type names
 * without digits. It reads once and does not wait for a new count, so callers poll it after a
 * change.
 */
const countOf = async (page: Page, name: string) =>
  Number((await chip(page, name).innerText()).replace(/\D/g, ''));

async function openAlerts(page: Page) {
  await openFromMenu(page, 'Alerts');
  await expect(cards(page).first()).toBeVisible();
}

test('a count leads to its alerts, and one of them to its place', async ({ page, signIn, step }) => {
  const { newestAlert } = await signInAndAsk(page, signIn);
  const newest = await newestAlert('over_speed');

  await step('all alerts of two days', async () => {
    await openAlerts(page);
    await expect(chip(page, 'ALL')).toHaveAttribute('aria-selected', 'true');
  });

  await step('the list of a type holds as many as were counted', async () => {
    await chip(page, 'OVERSPEED').click();
    // No card may lack the wording of a speeding alert. This also waits until cards of the earlier
    // list are gone.
    await expect(cards(page).filter({ hasNotText: /speeding for .+ at \d+ km\/h/ })).toHaveCount(0);
    const count = await countOf(page, 'OVERSPEED');
    expect(count, 'more than a page').toBeGreaterThan(20);
    // Collects card texts over many scrolls, because the cards need not all be in the document at
    // the same moment. The set keeps a card seen twice from being counted twice.
    const seen = new Set<string>();
    // The wheel acts on whatever lies under the mouse, so the mouse has to be over the list first.
    await page.getByTestId('alert-list').hover();
    await expect(async () => {
      await page.mouse.wheel(0, 600);
      for (const text of await cards(page).allInnerTexts()) seen.add(text);
      expect(seen.size).toBe(count);
    }).toPass({ intervals: [50], timeout: 20_000 });
  });

  await step('another type begins at its top', async () => {
    await chip(page, 'STOPPAGE').click();
    await expect(cards(page).first()).toContainText(/Stopped for .+, \w+/);
    // The list before was scrolled to its end. The first card being in view shows that this
    // position was not carried over.
    await expect(cards(page).first()).toBeInViewport();
  });

  await step('the details say what the card said, and where', async () => {
    await chip(page, 'OVERSPEED').click();
    // Waits for the speeding cards to return. Reading the text does not wait for a change, so
    // without this it could still be that of a stoppage.
    await expect(cards(page).first()).toContainText('speeding');
    // If the card shows no speed, the fallback is a text that the details will not contain, so the
    // step fails. An empty string would be found in any text.
    const [speed = 'no speed'] = /\d+ km\/h/.exec(await cards(page).first().innerText()) ?? [];
    await cards(page).first().click();
    await expect(page.getByTestId('alert-body')).toContainText(speed);
    await expect(page.getByTestId('alert-body')).toContainText(newest?.address ?? 'no address');
  });
});

test('a new period and a vehicle hold for counts, list and export', async ({
  page,
  sandbox,
  signIn,
  step,
}) => {
  await signIn();
  await openAlerts(page);
  await chip(page, 'IDLING').click();
  // Kept from before the change of period, as the measure that yesterday's count must stay below.
  const ofTwoDays = await countOf(page, 'IDLING');

  await step('choose yesterday', async () => {
    await page.getByTestId('alerts-period').click();
    await page.getByRole('tab', { name: /^day$/i }).click();
    await page.getByRole('radio', { name: /yesterday/i }).click();
    await button(page, 'submit').click();
    // Both ends of the period name the same day. The \s also accepts a space that does not break.
    await expect(page.getByTestId('alerts-period')).toHaveText(/10\sMar.*10\sMar/);
    await expect(cards(page).filter({ hasNotText: '10 Mar 2026' })).toHaveCount(0);
    await expect.poll(() => countOf(page, 'IDLING')).toBeLessThan(ofTwoDays);
  });

  await step('an export that fails says so', async () => {
    // Lasts until recover(). The next step presses share again without opening the export anew, so
    // the panel has to survive the failure.
    await sandbox.fail('dashboard_apis/export', { code: 500 });
    await button(page, 'Export Alerts').click();
    await button(page, 'share').click();
    await expect(page.getByText('Something went wrong')).toBeVisible();
    await sandbox.recover();
  });

  await step('the export holds more than the first page', async () => {
    const download = page.waitForEvent('download');
    await button(page, 'share').click();
    // The exported workbook is a zip archive, and its first sheet is an XML file with one row
    // element for each line. If the sheet is not there, nothing matches and the check on the
    // length fails.
    const sheet = unzipSync(await readFile(await (await download).path()))['xl/worksheets/sheet1.xml'];
    const rows = strFromU8(sheet ?? new Uint8Array()).match(/<row\b/g);
    // The sheet has one row more than there are alerts, so a count of 34 needs 35 rows.
    expect(rows).toHaveLength((await countOf(page, 'IDLING')) + 1);
    await button(page, 'OK').click();
    await expect(button(page, 'share')).toBeEnabled();
  });

  await step('one vehicle', async () => {
    await page.keyboard.press('Escape');
    // Takes the plate from the card's lines: the one that starts with two capital letters and a
    // space. Without such a line the plate would be empty.
    const [, plate = ''] = /\n([A-Z]{2} .+)\n/.exec(await cards(page).first().innerText()) ?? [];
    await button(page, 'Filters').click();
    // The plate is typed without its spaces, "MH 12 AB 1234" as "MH12AB1234", and must still
    // narrow the choice to one vehicle.
    await page
      .getByTestId('screen-FiltersScreen')
      .getByPlaceholder(/search/i)
      .fill(plate.replaceAll(' ', ''));
    await expect(page.getByRole('checkbox')).toHaveCount(1);
    await page.getByRole('checkbox').click();
    await button(page, 'apply').click();
    await expect(cards(page).filter({ hasNotText: plate })).toHaveCount(0);
    // Count and list are both read again in every round, since either may arrive first. They can
    // agree only while all cards of the vehicle are in the document together.
    await expect(async () => {
      expect(await countOf(page, 'IDLING')).toBe(await cards(page).count());
    }).toPass();
  });

  await step('all vehicles again', async () => {
    await page.getByRole('button', { name: /^remove / }).click();
    await expect.poll(() => countOf(page, 'IDLING')).toBeGreaterThan(20);
  });
});

test.describe("in the first partner's build", () => {
  test.use({ build: { THIRD_PARTY: 'ortex' } });

  const picker = (page: Page, name: string) => page.getByRole('combobox', { name: `Select ${name}` });

  // Picks in the order in which the choices are written. Waiting for the menu to go keeps the next
  // press from landing on it, and exact names keep '5 min' from also matching '15 min'.
  async function choose(page: Page, choices: Record<string, string>) {
    for (const [name, choice] of Object.entries(choices)) {
      await picker(page, name).click();
      await page.getByRole('menuitem', { name: choice, exact: true }).click();
      await expect(page.getByRole('menuitem')).toHaveCount(0);
    }
  }

  async function openNightDriving(page: Page) {
    await page.getByText('Alerts', { exact: true }).click();
    await chip(page, 'NIGHT DRIVING').click();
  }

  test('an admin sets the night-driving rule, at the second attempt', async ({
    page,
    signIn,
    step,
    sandbox,
  }) => {
    await signIn();

    await step('night drives', async () => {
      await openNightDriving(page);
      await expect(cards(page).first()).toContainText(/night driving/i);
    });

    await step('a refused rule leaves the form open', async () => {
      await button(page, 'Config').click();
      await expect(page.getByRole('heading', { name: 'Alerts' })).toBeHidden();
      await choose(page, { 'Start Time': '00:00', 'End Time': '06:00' });
      // Two of the three values are not enough. The threshold in the next line completes the rule.
      await expect(button(page, 'Set Alert')).toBeDisabled();
      await choose(page, { Threshold: '15 min' });
      // Refuses one request only, so the next step can send the same values again from the form
      // that stayed open.
      await sandbox.fail('alertconfig/account/addV2', { code: 403, times: 1 });
      await button(page, 'Set Alert').click();
      await expect(page.getByText('Failed to set alert config')).toBeVisible();
    });

    await step('an accepted one closes it', async () => {
      // Starts before the press, so that the answer cannot slip by. Awaiting it at the end makes
      // sure the next step opens the form on the configuration loaded after saving.
      const refetched = page.waitForResponse(/alertconfigV2/);
      await button(page, 'Set Alert').click();
      await expect(page.getByText('Alert config set successfully.')).toBeVisible();
      await expect(page.getByRole('heading', { name: 'Alerts' })).toBeVisible();
      await refetched;
    });

    await step('the form shows what was saved', async () => {
      await button(page, 'Config').click();
      await expect(page.getByRole('combobox')).toContainText(['00:00', '06:00', '15 min']);
      // Nothing differs from what was saved, so there is nothing to set.
      await expect(button(page, 'Set Alert')).toBeDisabled();
    });
  });

  test('the form opens by itself where there is neither a night drive nor a rule', async ({
    page,
    signIn,
    step,
    sandbox,
  }) => {
    // Alert settings come with two answers, the account's configuration and the list of accounts.
    // They are taken out of both, before signing in can ask for either, and each call gives back a
    // function that ends the change.
    const restoreConfig = await alterAnswers<{ result: { alert_config?: object } }>(
      page,
      /alertconfigV2\/account/,
      ({ result }) => delete result.alert_config,
    );
    const restoreAccounts = await alterAnswers<{ accounts: { alert_config?: object }[] }>(
      page,
      /account\/listV2/,
      ({ accounts }) => accounts.forEach((account) => void delete account.alert_config),
    );
    await signIn('manoj@deccanfreight.example');

    await step('the form takes the place of the log, also without any alert settings', async () => {
      await openNightDriving(page);
      // This wording appears along with the form. The log without entries says "No alerts found",
      // and the steps below tell the two apart by it.
      await expect(page.getByText('No Alert Found')).toBeVisible();
      await expect(button(page, 'Config')).toBeHidden();
    });
    // Has to happen before the rule is saved, or the altered answers would go on hiding it.
    await restoreConfig();
    await restoreAccounts();

    await step('with a rule the log is back', async () => {
      await choose(page, { 'Start Time': '21:00', 'End Time': '05:00', Threshold: '5 min' });
      await button(page, 'Set Alert').click();
      await expect(page.getByText('No alerts found')).toBeVisible();
      await expect(button(page, 'Config')).toBeVisible();
    });

    await step('and stays while the configuration fails', async () => {
      // Fails until the end of the test. The reload clears what the app had in memory, so the rule
      // shown below has to come from somewhere other than this answer.
      await sandbox.fail('alertconfigV2', { code: 500 });
      await page.reload();
      await openNightDriving(page);
      await expect(page.getByText('No alerts found')).toBeVisible();
      await button(page, 'Config').click();
      await expect(page.getByRole('combobox')).toContainText(['21:00', '05:00', '5 min']);
    });
  });
});
