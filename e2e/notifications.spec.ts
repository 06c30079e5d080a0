/*
 * Follows notifications from the push that arrives, through the list behind the bell, to the
 * settings for channels, languages and geofences. The sandbox sends pushes, delays or fails
 * requests and refuses a push that nobody should get, so it serves as the second witness to what
 * the screens claim was saved. Most steps depend on the screen and the saved settings left by the
 * step before, and can't be reordered. Waits for a request are set up before the action that
 * causes it. The later groups repeat parts of this in partner builds and beside a desk page that
 * holds the app in a frame.
 */
import type { Page } from '@playwright/test';
import type { SandboxControl } from '../sandbox/SandboxControl';
import { accountNamed } from '../sandbox/world/accounts';
import { button, heading, openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';
import { addNulls, loseAnswer } from './harness/requests';

const MEERA = 'meera@sahyadri.example';
const HOUR = 3_600_000;

const box = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name });
const bannerOf = (page: Page) => page.getByRole('status', { name: 'Push notification' });
const cardsOf = (page: Page) => page.getByTestId('notification-card');
/**
 * Several back or close buttons can be in the page at once, and a plain click would refuse them,
 * so the last one is taken.
 */
const goBack = (page: Page) =>
  button(page, /^(back|close)$/i)
    .last()
    .click();

/** A phone takes a moment to register. */
async function tapPush(page: Page, sandbox: SandboxControl, kind: string, username = MEERA) {
  // sendPush rejects as long as no phone is registered for the user, and toPass repeats it until
  // it goes through.
  await expect(() => sandbox.sendPush(username, kind)).toPass();
  // The banner's first button opens the notification; it has a Dismiss button too.
  await bannerOf(page).getByRole('button').first().click();
}

/** The drawer's item has the same name, and is inert while the drawer is closed. */
const bellOf = (page: Page) => button(page, 'Notifications');

async function openList(page: Page) {
  await bellOf(page).click();
  await expect(cardsOf(page).first()).toBeVisible();
}

/** The query of the list's request that an action brings about. */
async function askedAfter(page: Page, action: () => Promise<unknown>) {
  // Promise.all starts listening before the action runs, so even a quick answer is caught.
  const [response] = await Promise.all([page.waitForResponse(/notification\/get/), action()]);
  return Object.fromEntries(new URL(response.url()).searchParams);
}

async function chooseMany(page: Page, field: string, labels: string[]) {
  await page.getByRole('combobox', { name: field }).click();
  // Each click toggles: a label that is already ticked is taken out of the choice.
  for (const label of labels) await box(page, label).click();
  await button(page, /^apply$/i).click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

test('each push opens what it is about, and none arrives after the logout', async ({
  page,
  sandbox,
  signIn,
  step,
}) => {
  const screen = (name: string) => page.getByTestId(`screen-${name}`);
  const plate = /MH ?\d\d/;
  await signIn();

  await step('a push arrives', async () => {
    await expect(() => sandbox.sendPush(MEERA, 'fuel_chori')).toPass();
    await expect(bannerOf(page)).toContainText(/Fuel Theft of MH/);
  });
  // Pairs a kind of push with the screen that its tap must open.
  for (const [kind, name] of [
    ['fuel_chori', 'AlertDetailsScreen'],
    ['dtc', 'FaultCodeTabsNavigator'],
    ['diesel_particulate_filter', 'VehicleHealthDetailsScreen'],
  ] as const) {
    await step(`${kind} opens its details`, async () => {
      // Set up before the tap, as the details are asked for while the screen opens.
      const details = page.waitForResponse(/entity\/details\/alert_log/);
      await tapPush(page, sandbox, kind);
      await expect(screen(name)).toContainText(plate);
      // The code inside the body is read, because the sandbox can report a failure there apart
      // from the HTTP status.
      expect((await (await details).json()).status.code).toBe(200);
    });
    await goBack(page);
    // The screen must be gone before the next round, so that each push is seen to open its own.
    await expect(screen(name)).toHaveCount(0);
  }

  await step('the daily report opens on its day', async () => {
    await tapPush(page, sandbox, 'fleet_daily_report');
    // The dots in the pattern accept any separator between day, month and year.
    await expect(screen('ReportsNavigator')).toContainText(/10.Mar.2026/);
    await expect(screen('ReportsNavigator')).not.toContainText(/11.Mar.2026/);
  });
  await step('a reminder opens the subscriptions', async () => {
    await tapPush(page, sandbox, 'subscription_is_about_to_end');
    await expect(heading(page, 'Subscriptions')).toBeVisible();
  });
  await step('the fleet is still there', async () => {
    await openFromMenu(page, 'Vehicles');
    await expect(page.getByTestId('vehicle-card').first()).toBeVisible();
  });

  await step('log out', async () => {
    await openFromMenu(page, 'View Profile');
    await button(page, /^logout$/i).click();
    await button(page, /yes/i).click();
    await expect(page.getByPlaceholder(/mobile number or email/i)).toBeVisible();
    // As long as the phone is still registered the push goes through and the inner check fails, so
    // this repeats until the sandbox answers that there is no phone.
    await expect(() => expect(sandbox.sendPush(MEERA, 'dtc')).rejects.toThrow(/No phone/)).toPass();
    await expect(bannerOf(page)).toHaveCount(0);
  });
});

test("a tap starts the app in another of a parent user's accounts, and the next leads on", async ({
  page,
  signIn,
  step,
  deliver,
  pickAccount,
}) => {
  const reports = page.getByTestId('screen-ReportsNavigator');
  // Builds a push for the daily report of the given account. Its start is midnight of 9 March in
  // India, the day that the screen must then show.
  const reportOf = ({ id, display_name }: ReturnType<typeof accountNamed>) => ({
    info_type: 'fleet_daily_report',
    account_id: id,
    accountDisplayName: [display_name],
    start_time: Date.parse('2026-03-09T00:00:00+05:30'),
  });
  await signIn('leela@deccanfreight.example');
  await pickAccount('Deccan Earthworks');

  await step('the start', async () => {
    // The script runs ahead of the page's own at the next load, so the app finds the push already
    // waiting when it starts. Without the reload below it would have no effect.
    await page.addInitScript(
      (startingPush) => {
        globalThis.marsolvPlatform = { answers: { startingPush } };
      },
      reportOf(accountNamed('deccanNorth')),
    );
    await page.reload();
    await expect(reports).toContainText(/9.Mar.2026.*DL 01/);
  });

  await step("a chosen vehicle doesn't follow into the next account", async () => {
    await button(reports, /filter/i).click();
    await page
      .getByTestId('screen-FiltersScreen')
      .getByText(/DL ?01/)
      .first()
      .click();
    await button(page, /apply$/i).click();
    await expect(page.getByTestId('screen-FiltersScreen')).toHaveCount(0);
    // The second push arrives while the report is filtered to a vehicle of the first account. Were
    // that filter kept, the other account's vehicles couldn't appear.
    await deliver('push', reportOf(accountNamed('deccanBuses')));
    await expect(reports).toContainText(/MH 14.*kWh/);
    await expect(reports).not.toContainText(/DL ?01/);
  });
});

test("a parent user's search outlives the bell, and the settings wait for their account", async ({
  page,
  sandbox,
  signIn,
}) => {
  const accounts = page.getByTestId('account-card');
  await signIn('leela@deccanfreight.example');
  await page.getByPlaceholder('Search accounts...').fill('North');
  await expect(accounts).toHaveCount(1);
  await sandbox.fail('v2/user/list', { code: 500 });
  await openList(page);
  // From here on the answers to requests with account ids come 1.5 seconds late, which leaves time
  // to see a row drawn too early.
  await sandbox.fail('acc_ids', { delay: 1500 });
  await button(page, 'Notification Settings').click();
  await expect(heading(page, 'Leela Menon')).toBeVisible();
  // The label is read once, with no retry: the very first row to appear must already have its
  // channels.
  expect(await page.getByTestId('notification-type').first().getAttribute('aria-label')).toMatch(/push/);
  await goBack(page);
  await expect(page.getByTestId('notification-type')).toHaveCount(0);
  await goBack(page);
  // One account still listed means that "North" survived the way through the bell and the
  // settings.
  await expect(accounts).toHaveCount(1);
});

test.describe('with pushes as things happen', () => {
  test.use({ unasked: { pushes: true }, startsAt: '2026-03-11T07:00:00+05:30' });

  test('one comes as the clock passes it', async ({ page, sandbox, signIn }) => {
    await signIn();
    // This push is here to prove that the phone is registered. Otherwise the clock could pass the
    // hour with nobody to receive the report.
    await expect(() => sandbox.sendPush(MEERA, 'subscription_is_about_to_end')).toPass();
    // An hour on from the start at seven, which is enough to bring the daily report unasked.
    await sandbox.setClock(Date.parse('2026-03-11T08:00:00+05:30'));
    await expect(bannerOf(page)).toContainText('Daily Report');
  });
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 360, height: 640 } });

  test('the bell lists what was sent, by page, kind and period', async ({
    page,
    sandbox,
    signIn,
    step,
    passTime,
    expectErrors,
  }) => {
    // The failures below are set by HTTP status, which the browser reports as an error on the
    // console.
    expectErrors(/status of 500/);
    const cards = cardsOf(page);
    const list = page.getByTestId('notification-list');
    await signIn();

    await step('the last week', async () => {
      const asked = await askedAfter(page, () => openList(page));
      // A week back from 11 March, counted from the start of the day in India.
      expect(Number(asked.start_time)).toBe(Date.parse('2026-03-04T00:00:00+05:30'));
      await expect(box(page, /^ALL$/)).toBeChecked();
    });

    await step('a second page, which fails at first', async () => {
      await sandbox.fail('notification/get', { status: 500 });
      // Each round scrolls by the list's whole height and then looks for the button for one
      // second, since a single scroll may not bring the next page about.
      await expect(async () => {
        await list.evaluate((element) => element.scrollBy(0, element.scrollHeight));
        await expect(button(page, /try again/i)).toBeVisible({ timeout: 1000 });
      }).toPass();
      await sandbox.recover();
      // By key: the scroll that brings the button into view would cancel a press.
      expect(await askedAfter(page, () => button(page, /try again/i).press('Enter'))).toMatchObject({
        pnum: '2',
      });
      await expect(page.getByTestId('list-placeholders')).toHaveCount(0);
    });

    await step('the next visit shows what has come since', async () => {
      await goBack(page);
      await passTime(2 * HOUR);
      await openList(page);
      // With two hours gone by, the top card must bear a time between 11 am and 1 pm: a list kept
      // from the first visit would fail.
      await expect(cards.first()).toContainText(/11 Mar 2026, (11:\d\d am|12:\d\d pm)/);
    });

    await step('two kinds', async () => {
      // The first filter's answer is awaited on its own, so that the next wait can't mistake it
      // for the answer to both.
      await askedAfter(page, () => box(page, 'FUEL FILLING').click());
      const asked = await askedAfter(page, () => box(page, 'FUEL THEFT').click());
      // Both kinds go into one request, joined by a comma.
      expect(asked.subtype).toBe('fuel_bhara,fuel_chori');
      await expect(cards.first()).toContainText(/of fuel/);
      // The summary names the first kind and counts the rest: two chosen kinds read as one and "+
      // 1".
      await expect(page.getByText('Fuel Filling + 1')).toBeVisible();
    });

    await step('yesterday', async () => {
      await page.getByTestId('notifications-period').click();
      await page.getByRole('tab', { name: /^day$/i }).click();
      await page.getByRole('radio', { name: /yesterday/i }).click();
      await button(page, /^submit$/i).click();
      await expect(cards.first()).toContainText('10 Mar 2026');
    });

    await step('a card opens, and the chips wait', async () => {
      await cards.first().click();
      await expect(page.getByTestId('screen-AlertDetailsScreen')).toContainText(/MH ?\d\d/);
      await goBack(page);
      await expect(box(page, 'FUEL THEFT')).toBeChecked();
      // Coming back from the card keeps the kinds as well as the day.
      await expect(cards.first()).toContainText(/10 Mar 2026.*of fuel/);
    });

    await step('a first page that fails', async () => {
      await sandbox.fail('notification/get', { status: 500 });
      await box(page, /^ALL$/).click();
      await expect(page.getByText('Something went wrong')).toBeVisible();
    });
    await sandbox.recover();
    await button(page, /try again/i).click();
    // The retry must ask again for yesterday: the period outlasts both the failure and the change
    // to ALL.
    await expect(cards.first()).toContainText('10 Mar 2026');
  });
});

test('a fleet owner chooses channels and language, then disables all', async ({
  page,
  sandbox,
  signIn,
  step,
  expectErrors,
}) => {
  // A request whose answer is dropped shows up in the browser as a network failure.
  expectErrors(/ERR_FAILED/);
  const rows = page.getByTestId('notification-type');
  await signIn();
  await openList(page);

  await step('settings that cannot be read say neither on nor off', async () => {
    await sandbox.fail('account/listV2', { code: 500 });
    await button(page, 'Notification Settings').click();
    await expect(page.getByText('Something went wrong')).toBeVisible();
    // With the settings unread there is nothing sound to switch off, so the button stays disabled
    // and no row is drawn.
    await expect(button(page, /^disable all$/i)).toBeDisabled();
    await expect(rows).toHaveCount(0);
  });
  await step('the settings', async () => {
    await sandbox.recover();
    await button(page, /^try again$/i).click();
    await expect(heading(page, 'Meera Joshi')).toBeVisible();
    await expect(button(page, /^Fault code: Push Notifications, Email$/i)).toBeVisible();
  });

  await step('fuel theft by SMS too, in Hindi', async () => {
    // The longer entry finds nothing, though "fuel" alone finds four rows.
    await page.getByPlaceholder('Search alerts ...').fill('fuel price');
    await expect(page.getByText('No results found')).toBeVisible();
    await page.getByPlaceholder('Search alerts ...').fill('fuel');
    await expect(rows).toHaveCount(4);
    await button(page, /^Fuel theft/).click();
    await box(page, 'SMS').click();
    // The field goes by its present value, so it is found as English here and as Hindi after the
    // choice.
    await page.getByRole('combobox', { name: 'English' }).click();
    await page.getByRole('option', { name: 'Hindi' }).click();
  });

  await step('the row, the reopened screen and the next push agree', async () => {
    await button(page, /^save$/i).click();
    await expect(page.getByText('Changes saved')).toBeVisible();
    await button(page, /^Fuel theft: SMS, Push Notifications$/i).click();
    await expect(box(page, 'SMS')).toBeChecked();
    await expect(page.getByRole('combobox', { name: 'Hindi' })).toBeVisible();
    // The push is written by the sandbox, so Hindi in the banner proves that the language was
    // stored and not merely shown.
    await expect(() => sandbox.sendPush(MEERA, 'fuel_chori')).toPass();
    await expect(bannerOf(page)).toContainText('ईंधन चोरी');
    await button(bannerOf(page), 'Dismiss').click();
    await goBack(page);
  });

  await step('a change whose answer is lost is shown as it was saved', async () => {
    // Must be in place before the save. The step expects the change to be stored although the app
    // gets no answer.
    await loseAnswer(page, /updateusernotification/);
    await button(page, /^Fuel theft/).click();
    await box(page, 'Email').click();
    await button(page, /^save$/i).click();
    // An enabled button marks the end of the attempt; going back sooner would leave it unfinished.
    await expect(button(page, /^save$/i)).toBeEnabled();
    await goBack(page);
    await expect(button(page, /^Fuel theft: SMS, Push Notifications, Email$/i)).toBeVisible();
  });

  await step('a refusal is told', async () => {
    // One refusal alone, so that the same two presses succeed in the next step.
    await sandbox.fail('updateusernotification', { code: 500, times: 1 });
    await button(page, /^disable all$/i).click();
    await button(page, /^yes$/i).click();
    // The dialog that closes may still show it too.
    await expect(page.getByText("Couldn't save the notification settings").first()).toBeVisible();
  });

  await step('disable all, also what the search hides', async () => {
    await button(page, /^disable all$/i).click();
    // The rows are judged after this reload, which the change itself brings about.
    const reloaded = page.waitForResponse(/account\/listV2.*acc_ids/);
    await button(page, /^yes$/i).click();
    await reloaded;
    // Until now the search for "fuel" hid the other rows. Clearing it shows whether they were
    // switched off too.
    await button(page, /^clear$/i).click();
    await expect(button(page, /^Fault code: Off$/i)).toBeVisible();
    await expect(rows.filter({ hasNotText: 'OFF' })).toHaveCount(0);
    // The refusal differs from the one after a logout: the phone is still registered, but the kind
    // is off.
    await expect(sandbox.sendPush(MEERA, 'dtc')).rejects.toThrow(/switched these off/);
  });

  await step('a change of the profile still saves', async () => {
    await goBack(page);
    await expect(cardsOf(page).first()).toBeVisible();
    await expect(rows).toHaveCount(0);
    await goBack(page);
    await openFromMenu(page, 'View Profile');
    await button(page, 'Edit Notification Phone').click();
    await button(page, /^clear$/i).click();
    await page.getByPlaceholder('Enter Phone Number').fill('9822088888');
    await button(page, /^update$/i).click();
    await expect(page.getByText('Notification Phone Updated')).toBeVisible();
  });
});

test("a parent customer's own channels in a child's account stay as they were saved", async ({
  page,
  sandbox,
  signIn,
  pickAccount,
}) => {
  // A locator looks the row up afresh each time, so the same one serves for all the checks below.
  const saved = button(page, /^Speeding: Push Notifications, Email$/i);
  await signIn('leela@deccanfreight.example');
  await pickAccount('Deccan Freight North');
  await sandbox.fail('v2/user/list', { delay: 4000 });
  // Listens from before the list opens, to know when the users asked for ahead of the save have
  // come.
  const askedBeforeSave = page.waitForResponse(/v2.user.getbyids/);
  await openList(page);
  await button(page, 'Notification Settings').click();
  await button(page, /^Speeding: Off$/i).click();
  await box(page, 'Enabled').click();
  await box(page, 'Email').click();
  await button(page, /^save$/i).click();
  await expect(saved).toBeVisible();
  await askedBeforeSave;
  // Checked a second time, now that the earlier request is answered: old channels in it must not
  // replace the saved ones.
  await expect(saved).toBeVisible();

  await sandbox.recover();
  // Going back brings a new request, and the third check shows that freshly read settings agree
  // with what was saved.
  const askedAfterSave = page.waitForResponse(/v2.user.getbyids/);
  await goBack(page);
  await askedAfterSave;
  await button(page, 'Notification Settings').click();
  await expect(saved).toBeVisible();
});

test("channels that are switched on and off in a child's account stay in the parent's own", async ({
  page,
  signIn,
  pickAccount,
  step,
}) => {
  const openSettings = async (account: string) => {
    await pickAccount(account);
    await openList(page);
    await button(page, 'Notification Settings').click();
  };
  // Opens the row by the state it shows, lets the callback change or merely inspect the form, and
  // then presses save. The row must be in the given state, or the first click finds nothing.
  const choose = async (state: RegExp, save: () => Promise<unknown>) => {
    await button(page, state).click();
    await save();
    await button(page, /^save$/i).click();
  };
  const isOff = /^Fault code: Off$/i;
  // One press on Enabled must bring both channels back, as they are set in the parent's own
  // account.
  const isOn = /^Fault code: Push Notifications, Email$/i;
  await signIn('leela@deccanfreight.example');

  await step('switched on, they are those of the other account', async () => {
    await openSettings('Deccan Freight North');
    await choose(isOff, () => box(page, 'Enabled').click());
    await expect(button(page, isOn)).toBeVisible();
  });
  await step('switched off, they are so here alone', async () => {
    await choose(isOn, () => box(page, 'Enabled').click());
    await expect(button(page, isOff)).toBeVisible();
  });
  await step('an "off" that is saved unchanged takes nothing away either', async () => {
    // Nothing is changed before the save here; the point is what saving an untouched "off" does to
    // the other account.
    await choose(isOff, async () => expect(box(page, 'Enabled')).not.toBeChecked());
    await expect(button(page, isOff)).toBeVisible();
  });
  await step("the parent's own account", async () => {
    await goBack(page);
    await goBack(page);
    await openFromMenu(page, 'Accounts');
    await openSettings('Deccan Freight Group');
    // After one switch-on, one switch-off and one idle save in the child's account, the parent's
    // account must still have both channels.
    await expect(button(page, isOn)).toBeVisible();
  });
});

test('the staff choose an account and a user', async ({ page, sandbox, signIn, step }) => {
  const pickers = page.getByRole('combobox', { name: 'Select user' });
  // Waits for the menu to close, so that the next press doesn't land on one that is still leaving.
  const choose = async (name: string) => {
    await page.getByRole('menuitem', { name }).click();
    await expect(page.getByRole('menuitem')).toHaveCount(0);
  };
  await signIn('asha@marsolv.example');

  await step('the bell of the account list', async () => {
    await bellOf(page).click();
    // The failure is set before the settings open, so the account picker's first request meets it.
    await sandbox.fail('account/listV2', { code: 500 });
    await button(page, 'Notification Settings').click();
    await page.getByRole('combobox', { name: 'Select Account' }).click();
    await expect(page.getByText('Something went wrong')).toBeVisible();
    await sandbox.recover();
    await button(page, /^try again$/i).click();
    await page.getByPlaceholder('Search Accounts', { exact: true }).fill('North');
    await choose('Deccan Freight North');
    await expect(pickers).toHaveCount(3);
    // Without a chosen user there is no way on, and the button isn't even drawn.
    await expect(button(page, /^next$/i)).toHaveCount(0);
  });

  await step("a parent user takes the place of the account's own", async () => {
    await pickers.first().click();
    await choose('Rohit Naik');
    await expect(pickers.first()).toContainText('Rohit Naik');
    await pickers.nth(1).click();
    await choose('Leela Menon');
    // The three pickers hold a single choice between them: choosing in the second puts the first
    // back to its placeholder.
    await expect(pickers).toContainText(['Select user', 'Leela Menon', 'Select user']);
  });

  await step('her settings in that account', async () => {
    await button(page, /^next$/i).click();
    // The account's name stands beside the heading, so the text of their common parent is read.
    await expect(heading(page, 'Leela Menon').locator('..')).toContainText('Deccan Freight North');
    await button(page, /^Speeding: Off$/i).click();
    await box(page, 'Enabled').click();
    await button(page, /^save$/i).click();
    await expect(button(page, /^Speeding: Push Notifications$/i)).toBeVisible();
  });
});

test('users are subscribed to geofences, changed and removed', async ({ page, signIn, step }) => {
  const subscribers = page.getByTestId('geofence-subscriber');
  const cardOf = (name: string) => subscribers.filter({ hasText: name });
  await addNulls(page, /geofence\/listV2|getbyids|alertconfigV2\/account/);
  await signIn();

  await step("the subscribers, without the operator's staff", async () => {
    await openFromMenu(page, 'Geofence');
    await button(page, 'Geofence options').click();
    await page.getByRole('menuitem', { name: 'Notification Preferences' }).click();
    // A card names two geofences and counts the others, so three read as two names and "+1".
    await expect(subscribers).toContainText([
      /Meera Joshi.*Nashik hub, Kolhapur hub, \+1/,
      /Farhan Sheikh.*All Geofences/,
    ]);
    await expect(subscribers).toHaveCount(2);
  });

  await step('two users, and a choice that outlives a search', async () => {
    await button(page, /Set Notifications/i).click();
    await button(page, /^set$/i).click();
    // Pressing set with nothing chosen must ask for a user and save nothing.
    await expect(page.getByText('Please select a user')).toBeVisible();
    await button(page, /^ok$/i).click();
    await chooseMany(page, 'Select user', ['Kavita Patil', 'Arun Deshmukh']);
    await page.getByRole('combobox', { name: 'Select Geofence' }).click();
    await box(page, 'Nashik hub').click();
    await page.getByPlaceholder('Search hub name').fill('Cold');
    // The ticked hub is now out of sight. It has to be part of the choice all the same when the
    // dialog is applied.
    await expect(box(page, 'Nashik hub')).toHaveCount(0);
    await box(page, 'Cold store').click();
  });
  await step('three geofences', async () => {
    await button(page, /^apply$/i).click();
    await expect(page.getByRole('dialog')).toBeHidden();
    await chooseMany(page, 'Select Geofence', ['Solapur hub']);
    // Two users read as one name and "+ 1", three geofences as one name and "+ 2". The hidden hub
    // is among the three.
    await expect(page.getByRole('combobox')).toContainText(['Kavita patil + 1', 'Nashik hub + 2']);
  });
  await step('their cards', async () => {
    await button(page, /^set$/i).click();
    // The two new users join the two who were there.
    await expect(subscribers).toHaveCount(4);
    await expect(cardOf('Arun')).toContainText('Nashik hub, Solapur hub, +1');
    await expect(page.getByTestId('screen-GeofenceNotificationSetting')).toHaveCount(0);
  });

  await step('one keeps a single geofence', async () => {
    await button(cardOf('Kavita'), 'Edit').click();
    await expect(page.getByRole('combobox', { name: 'Select user' })).toContainText('Kavita patil');
    // Both hubs are already ticked, so these clicks take them out and leave Cold store of the
    // three.
    await chooseMany(page, 'Select Geofence', ['Nashik hub', 'Solapur hub']);
    await button(page, /^set$/i).click();
    // The lookahead refuses a comma after the name, which would mean that a second geofence is
    // still listed.
    await expect(cardOf('Kavita')).toContainText(/Geofences: Cold store(?!,)/);
  });

  await step('the other is removed', async () => {
    await button(cardOf('Arun'), 'Remove').click();
    await button(page, /^yes$/i).click();
    await expect(subscribers).toHaveCount(3);
    await expect(cardOf('Arun')).toHaveCount(0);
    // The button must be fully opaque again once the card is gone.
    await expect(page.getByText('Set Notifications').first()).toHaveCSS('opacity', '1');
  });
});

test('the settings by type change the channels of single geofences, and end them', async ({
  page,
  signIn,
  step,
  expectErrors,
}) => {
  expectErrors(/ERR_FAILED/);
  const subscribers = page.getByTestId('geofence-subscriber');
  // Goes by way of the bell, so two steps back are needed to reach the geofences again;
  // openSubscribers takes them.
  const openSettings = async () => {
    await bellOf(page).click();
    await button(page, 'Notification Settings').click();
  };
  const openSubscribers = async () => {
    await goBack(page);
    await goBack(page);
    await button(page, 'Geofence options').click();
    await page.getByRole('menuitem', { name: 'Notification Preferences' }).click();
  };
  await signIn();
  await openFromMenu(page, 'Geofence');

  await step('email too, though the answer is lost', async () => {
    await openSettings();
    await button(page, /^Geofence: Push Notifications$/i).click();
    await box(page, 'Email').click();
    // Set after the form is filled and before the save, so the save is what loses its answer.
    await loseAnswer(page, /updateusernotification/);
    await button(page, /^save$/i).click();
    await expect(button(page, /^save$/i)).toBeEnabled();
    await goBack(page);
    await expect(button(page, /^Geofence: Push Notifications, Email$/i)).toBeVisible();
  });
  await step('the same three geofences', async () => {
    await openSubscribers();
    // Changing the channels of the whole type must leave the choice of single geofences as it was.
    await expect(subscribers.first()).toContainText(/Meera Joshi.*Nashik hub, Kolhapur hub, \+1/);
    await expect(subscribers.first().getByLabel('Email')).toBeVisible();
  });
  await step('none after all is disabled', async () => {
    await goBack(page);
    await openSettings();
    await button(page, /^disable all$/i).click();
    await button(page, /^yes$/i).click();
    await expect(button(page, /^Geofence: Off$/i)).toBeVisible();
    await openSubscribers();
    // An array with one entry demands exactly one card: the signed-in user's subscription has
    // ended, while the other user's is untouched.
    await expect(subscribers).toContainText(['Farhan Sheikh']);
  });
});

test('a branch manager without the daily report is not led to it', async ({
  page,
  sandbox,
  signIn,
  passTime,
}) => {
  await signIn('kavita@sahyadri.example');
  await tapPush(page, sandbox, 'fleet_daily_report', 'kavita@sahyadri.example');
  // Leaves time for a wrong screen to open, so that its absence means something.
  await passTime(1000);
  await openList(page);
  await cardsOf(page).filter({ hasText: 'Fleet Daily Report' }).first().click();
  // A single step back must reach the vehicles, which shows that neither the push nor the card put
  // a report in between.
  await goBack(page);
  await expect(page.getByTestId('vehicle-card').first()).toBeVisible();
  await expect(page.getByTestId('screen-ReportsNavigator')).toHaveCount(0);
});

test.describe("the second partner's build", () => {
  test.use({ build: { THIRD_PARTY: 'zelt' } });

  test('a customer has neither the bell nor the item', async ({ page, signIn }) => {
    await signIn();
    await button(page, 'Menu').click();
    // Seeing this item first proves that the menu is open, so the absence checked next isn't that
    // of a closed menu.
    await expect(button(page, /Geofence$/)).toBeVisible();
    await expect(button(page, /Notifications/)).toHaveCount(0);
  });
});

test.describe("the first partner's build", () => {
  test.use({ build: { THIRD_PARTY: 'ortex' } });

  test('the bottom tabs stay under the list and the geofences, but not under the settings', async ({
    page,
    signIn,
    step,
  }) => {
    const tab = page.getByRole('tab', { name: /alerts/i });
    await signIn();
    await step('the list', async () => {
      await openList(page);
      await expect(tab).toBeVisible();
    });
    await button(page, 'Notification Settings').click();
    // The absence is checked while the settings are open; after the step back the tab must be
    // there to be pressed.
    await expect(tab).toHaveCount(0);
    await goBack(page);
    await tab.click();

    await step('the geofences', async () => {
      // Other screens may keep a Menu button of their own in the page, so the visible one is
      // picked.
      await page.getByRole('button', { name: 'Menu' }).filter({ visible: true }).click();
      await button(page, /Geofence$/).click();
      // A trial click fails if the tabs lie over the button, and doesn't leave the screen when it
      // passes.
      await button(page, /Add geofence/).click({ trial: true });
      await expect(tab).toBeVisible();
    });
  });
});

test.describe('beside the phone', () => {
  test.use({ hasDesk: true, viewport: { width: 1440, height: 900 }, isMobile: false, hasTouch: false });

  test('a button sends a push to whoever is signed in', async ({ page, step, expectErrors }) => {
    expectErrors(/status of 409/);
    // The app runs in a frame inside the desk page. The locator is resolved at each use, so it can
    // be made before the page is opened.
    const app = page.getByTitle('Marsolv').contentFrame();
    await page.goto('/');
    // Pressed before anyone is signed in, to see the refusal explained; this is the 409 expected
    // above.
    await button(page, 'Predictive alert').click();
    await expect(page.getByText('No phone takes pushes yet. Sign in and wait a moment.')).toBeVisible();
    await page.getByRole('button', { name: MEERA }).click();

    await step('it arrives', () =>
      expect(async () => {
        // Pressed again in each round, because the phone registers some time after the sign-in and
        // an early push is refused.
        await button(page, 'Predictive alert').click();
        await expect(app.getByLabel('Push notification')).toBeVisible({ timeout: 1000 });
      }).toPass(),
    );
    await step('and opens', async () => {
      await app.getByLabel('Push notification').getByRole('button').first().click();
      await expect(app.getByTestId('screen-VehicleHealthDetailsScreen')).toContainText(/MH ?\d\d/);
    });
  });
});
