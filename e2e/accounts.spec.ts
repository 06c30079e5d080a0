import type { Locator, Page } from '@playwright/test';
import { accountNamed } from '../sandbox/world/accounts';
import { button, heading, openFromMenu } from './harness/controls';
import { expect, test } from './harness/journey';
import { addNulls } from './harness/requests';

const STAFF = 'asha@marsolv.example';
const EARTHWORKS_ID = '600000000000000103';

const accounts = (page: Page) => page.getByTestId('account-card');
const account = (page: Page, name: string) => accounts(page).filter({ hasText: name });
const vehicles = (page: Page) => page.getByTestId('vehicle-card');
const visits = (page: Page) => page.getByTestId('visit-card');
const chips = (page: Page) => button(page, /^remove /);
const search = (page: Page) => page.getByPlaceholder('Search accounts...');
/** About an account's subscriptions. */
const pushOf = (name: Parameters<typeof accountNamed>[0]) => {
  const { id, display_name } = accountNamed(name);
  return { info_type: 'subs', account_id: id, accountDisplayName: [display_name] };
};
const squeezed = (text: string) => text.replace(/\s/g, '');

async function chooseYesterday(page: Page) {
  await page.getByRole('tab', { name: /^day$/i }).click();
  await page.getByRole('radio', { name: /yesterday/i }).click();
  await button(page, /^submit$/i).click();
}

/** Scrolls a long list until it holds a row. */
const scrollTo = (page: Page, row: Locator) =>
  expect(async () => {
    await page.mouse.move(100, 400);
    await page.mouse.wheel(0, 2000);
    await expect(row.first()).toBeVisible({ timeout: 300 });
  }).toPass({ intervals: [0] });

test('nothing of the account before shows in the next', async ({
  page,
  signIn,
  pickAccount,
  sandbox,
  step,
}) => {
  const reports = page.getByTestId('utilization-card');
  const alerts = page.getByTestId('alert-card');
  const BUSES = 'Deccan City Buses';
  let busNumbers = /none/;

  await step('land on the accounts', async () => {
    await signIn('leela@deccanfreight.example');
    await expect(accounts(page)).toHaveCount(4);
    await expect(account(page, 'Deccan Freight Group')).toContainText('Customer Parent');
    await expect(button(page, 'Overview')).toHaveCount(0);
  });

  await step('the buses, of one model', async () => {
    const listed = page.waitForResponse(/vehicle\/getlist/);
    await pickAccount(BUSES);
    const { v }: { v: { tag: string }[] } = await (await listed).json();
    busNumbers = new RegExp(v.map(({ tag }) => [...tag.replace(/\W/g, '')].join('[ -]?')).join('|'));
    await expect(vehicles(page).first()).toContainText(busNumbers);
  });

  await step('their alerts and reports', async () => {
    await openFromMenu(page, 'Alerts');
    await expect(alerts.first()).toContainText(busNumbers);
    await openFromMenu(page, 'Reports');
    await expect(reports.first()).toContainText(busNumbers);
    await expect(reports.first()).toContainText(/kWh/i);
    await openFromMenu(page, 'Vehicles');
    await button(page, 'Filters').click();
    await page
      .getByRole('checkbox', { name: /^[A-Z]/ })
      .last()
      .click();
    await button(page, /apply$/i).click();
    await expect(chips(page)).toHaveCount(1);
  });

  await step('the earthworks, whose configuration fails', async () => {
    await openFromMenu(page, 'Accounts');
    await sandbox.fail('alertconfigV2', { code: 500 });
    await sandbox.fail('vehicle/getlist', { delay: 1000 });
    const unfiltered = page.waitForResponse(
      (answer) =>
        /vehicle\/getlist/.test(answer.url()) &&
        answer.url().includes(EARTHWORKS_ID) &&
        !answer.url().includes('spec_ids'),
    );
    await pickAccount('Deccan Earthworks');
    expect(await vehicles(page).filter({ hasText: busNumbers }).count()).toBe(0);
    await unfiltered;
    await expect(vehicles(page).first()).toBeVisible();
    await expect(vehicles(page).filter({ hasText: busNumbers })).toHaveCount(0);
    await expect(chips(page)).toHaveCount(0);
  });

  for (const [item, cards] of [
    ['Alerts', alerts],
    ['Reports', reports],
  ] as const) {
    await step(`its ${item}`, async () => {
      await openFromMenu(page, item);
      expect(await cards.filter({ hasText: busNumbers }).count()).toBe(0);
      await expect(cards.first()).toBeVisible();
      await expect(cards.filter({ hasText: busNumbers })).toHaveCount(0);
      await expect(cards.filter({ hasText: /kWh/i })).toHaveCount(0);
    });
  }
});

test('a push changes the account under a replay, and neither that nor the search comes back', async ({
  page,
  signIn,
  pickAccount,
  deliver,
}) => {
  const vehicleSearch = page.getByRole('textbox', { name: 'Search Vehicle' });
  await signIn('leela@deccanfreight.example');
  await pickAccount('Deccan City Buses');
  await vehicleSearch.fill('MH14');
  await vehicles(page)
    .first()
    .click({ position: { x: 60, y: 20 } });
  await button(page, /History$/).click();
  await expect(page.getByTestId('history-info-window')).toBeVisible();

  await deliver('push', pushOf('deccanEarthworks'));
  await expect(page.getByRole('heading', { name: 'Subscriptions' })).toBeVisible();
  await deliver('backKey', null);
  await expect(page.getByRole('heading', { name: 'Deccan Earthworks' })).toBeVisible();
  await expect(vehicleSearch).toHaveValue('');

  await vehicles(page)
    .filter({ hasText: 'MH 20' })
    .first()
    .click({ position: { x: 60, y: 20 } });
  await expect(page.getByRole('tab', { name: /^map/i })).toBeVisible();
  await expect(page.getByTestId('live-info-window')).toBeVisible();
});

test('a push to another account ends the form that was half filled for the one before', async ({
  page,
  signIn,
  pickAccount,
  deliver,
  step,
}) => {
  const nameField = page.getByRole('textbox', { name: 'Driver Name' });
  const openForm = async () => {
    await openFromMenu(page, 'Driver Management');
    await button(page, /Add Driver/)
      .first()
      .click();
  };
  await signIn('leela@deccanfreight.example');
  await pickAccount('Deccan Freight North');

  await step('a driver of the trucks, half filled', async () => {
    await openForm();
    await nameField.fill('Omkar Patil');
  });
  await step('the subscriptions of the buses, and nothing beneath them but their list', async () => {
    await deliver('push', pushOf('deccanBuses'));
    await expect(heading(page, 'Subscriptions')).toBeVisible();
    await expect(nameField).toHaveCount(0);
    await deliver('backKey', null);
    await expect(heading(page, 'Deccan City Buses')).toBeVisible();
  });
  await step('their form is empty', async () => {
    await openForm();
    await expect(nameField).toHaveValue('');
  });
});

test("a push of an account that isn't theirs leaves a fleet owner in their own", async ({
  page,
  signIn,
  deliver,
}) => {
  await signIn();
  await openFromMenu(page, 'Reports');
  await expect(page.getByTestId('utilization-card').first()).toBeVisible();
  await deliver('push', pushOf('konkan'));
  await expect(page.getByTestId('screen-SubscriptionsInfoScreen')).toContainText('Sahyadri Roadways');
  await openFromMenu(page, 'Vehicles');
  await expect(vehicles(page).first()).toContainText('MH 12');
});

test("staff go from a service centre to a customer's vehicle by its VIN", async ({
  page,
  signIn,
  pickAccount,
  step,
}) => {
  const rows = page.getByRole('dialog').getByRole('button', { name: /•/ });
  const field = page.getByPlaceholder('Search VIN/Plate/Chassis Number');
  const hubFilter = page.getByRole('tab', { name: 'HUB', exact: true });
  let [plate, vin] = ['', ''];
  await addNulls(page, /account\/listV2/);

  await step('the service centre has no hubs to filter by', async () => {
    await signIn(STAFF);
    await pickAccount('Rudvalen Service Panvel');
    await expect(vehicles(page).first()).toBeVisible();
    await button(page, 'Filters').click();
    await expect(page.getByRole('tab', { name: 'MODEL' })).toBeVisible();
    await expect(hubFilter).toHaveCount(0);
    await button(page, 'Close').click();
  });

  await step('a VIN shows only where the plate does not match', async () => {
    await openFromMenu(page, 'Accounts');
    await button(page, 'Search Vehicle').click();
    await field.fill('SBX');
    [, plate = '', vin = ''] =
      /•\s+(.+) \((\w+)\)/.exec(await rows.filter({ hasText: 'Konkan' }).first().innerText()) ?? [];
    await field.fill(plate);
    await expect(rows).toHaveText([`Konkan Carriers• ${plate}`]);
    await field.fill(vin);
    await field.fill(`${vin}0`);
    await expect(page.getByText('No results found')).toBeVisible();
    await field.fill(vin);
    await expect(rows).toHaveText([`Konkan Carriers• ${plate} (${vin})`]);
  });

  await step('its list, searched for the plate', async () => {
    const listed = page.waitForResponse(
      (answer) =>
        /vehicle\/getlist/.test(answer.url()) && new URL(answer.url()).searchParams.get('query') === plate,
    );
    await rows.click();
    expect((await listed).url()).not.toContain('get_otv_vehicles=true');
    await expect(page.getByRole('heading', { name: 'Konkan Carriers' })).toBeVisible();
    await expect(page.getByRole('textbox', { name: 'Search Vehicle' })).toHaveValue(plate);
    await expect(vehicles(page)).toHaveCount(1);
    expect(squeezed(await vehicles(page).innerText())).toContain(squeezed(plate));
  });

  await step('with the hubs on offer', async () => {
    await button(page, 'Filters').click();
    await expect(hubFilter).toBeVisible();
  });
});

test('staff check in and out, and find the visit in the history', async ({
  page,
  signIn,
  standAt,
  sandbox,
  passTime,
  step,
  deliver,
  expectErrors,
}) => {
  expectErrors(/net::ERR_.*checkin/);
  const card = account(page, 'Sahyadri Roadways');
  const dialog = page.getByRole('dialog');
  const refusal = page.getByRole('alertdialog', { name: 'Location permission denied' });
  const allowLocation = (status: 'granted' | 'blocked') =>
    page.evaluate(
      (location) => Object.assign(globalThis.marsolvPlatform?.answers ?? {}, { permissions: { location } }),
      status,
    );
  await standAt({ latitude: 18.52, longitude: 73.85 });
  await signIn(STAFF);

  await step('without the permission the form says so, and asks again', async () => {
    await allowLocation('blocked');
    await button(card, 'check in').click();
    await button(refusal, 'OK').click();
    await expect(dialog).toContainText('Location permission denied');
    await button(dialog, 'Check in').click();
    await button(refusal, 'OK').click();
    await allowLocation('granted');
    await button(dialog, 'Retry').click();
    await expect(dialog).toContainText('Pune, Maharashtra');
    await button(dialog, 'Cancel').click();
  });

  await step('a refusal leaves the form as it was', async () => {
    await button(card, 'check in').click();
    await expect(dialog).toContainText('Pune, Maharashtra');
    await dialog.getByRole('combobox').click();
    await dialog.getByRole('option', { name: 'Platform Training' }).click();
    await sandbox.fail('/checkin', { code: 409, msg: 'Not today', times: 1 });
    await button(dialog, 'Check in').click();
    await expect(page.getByText('Not today')).toBeVisible();
  });

  await step('a push takes the place of the form', async () => {
    await deliver('push', pushOf('konkan'));
    await expect(heading(page, 'Subscriptions')).toBeVisible();
    await expect(dialog).toHaveCount(0);
    await openFromMenu(page, 'Accounts');
    await button(card, 'check in').click();
    await expect(dialog).toContainText('Pune, Maharashtra');
    await dialog.getByRole('combobox').click();
    await dialog.getByRole('option', { name: 'Platform Training' }).click();
  });

  await step('check in, though the answer is lost', async () => {
    await sandbox.fail('/checkin', { lost: true, times: 1 });
    const sent = page.waitForRequest(
      (request) => request.method() === 'POST' && request.url().includes('/checkin'),
    );
    await button(dialog, 'Check in').click();
    expect((await sent).postDataJSON()).toMatchObject({ type: 'pt', location: { lat: 18.52, lng: 73.85 } });
    await expect(dialog).toContainText('Successfully checked in');
  });

  await step('the card offers the check-out, also when it is fetched anew', async () => {
    await button(dialog, 'Done').click();
    await expect(card).toContainText('Check_out');
    await search(page).fill('sahyadri');
    await expect(accounts(page)).toHaveText([/Check_out/]);
  });

  await step('without a position there is no check-out, which one alert tells', async () => {
    await passTime(45 * 60_000);
    await allowLocation('blocked');
    await button(card, 'Checkout').click();
    await button(refusal, 'OK').click();
    await expect(refusal).toHaveCount(0);
    await button(dialog, 'Cancel').click();
    await allowLocation('granted');
    // Taking the position away isn't enough: the browser hands out its last one for ten seconds.
    await page.evaluate(() => {
      navigator.geolocation.getCurrentPosition = (_, onError) =>
        onError?.({ message: 'No signal' } as GeolocationPositionError);
    });
    await button(card, 'Checkout').click();
    await expect(dialog).toContainText('Do you want to checkout?');
    await button(dialog, 'Checkout').click();
    await expect(page.getByText('No signal')).toBeVisible();
    await expect(dialog).toContainText('Do you want to checkout?');
    await page.evaluate(() => Reflect.deleteProperty(navigator.geolocation, 'getCurrentPosition'));
  });

  await step('check out', async () => {
    // The button does nothing until the phone has told its position.
    await expect(async () => {
      await button(dialog, 'Checkout')
        .click({ timeout: 500 })
        .catch(() => {});
      await expect(dialog).toContainText('Checked out successfully', { timeout: 1000 });
    }).toPass();
    await expect(dialog).toContainText(
      /Checkin Time11 Mar 2026, 10:0\d amCheckout Time11 Mar 2026, 10:4\d am/,
    );
  });

  await step('the history begins with it', async () => {
    await button(dialog, 'Done').click();
    await expect(card).toContainText('Check In');
    await openFromMenu(page, 'Check-in History');
    await expect(visits(page).first()).toContainText(/Sahyadri Roadways.*45 minutesCOMPLETED.*Asha Rao/);
    await expect(visits(page).nth(1)).toContainText(/ONGOING.*Vikram Nair/);
  });

  await step('its details', async () => {
    await visits(page).first().click();
    await expect(page.getByRole('heading', { name: 'Checkin Details' }).first()).toBeVisible();
    // In the pin's callout, and among the facts.
    await expect(page.getByText('Pune, Maharashtra')).toHaveCount(2);
  });

  await step('a second page', async () => {
    await button(page, 'Close').click();
    await scrollTo(page, visits(page).filter({ hasText: '5 Mar 2026, 10:00 am' }));
  });

  await step("one employee's visits of yesterday", async () => {
    await button(page, /^filters$/i).click();
    await page.getByRole('tab', { name: 'INT USER' }).click();
    await page.getByRole('checkbox', { name: /vikram/i }).click();
    await button(page, /apply$/i).click();
    await page.getByTestId('date-range').click();
    await chooseYesterday(page);
    await expect(visits(page)).toHaveText([/10 Mar 2026.*Vikram Nair/]);
  });
});

test('an overview shows no figure of the account before', async ({ page, signIn, sandbox, step }) => {
  const best = page.getByTestId('best-mileage');
  const period = page.getByTestId('date-picker-button');
  const scores = page.getByTestId('engagement-scores').getByTestId('overview-stat');
  const fleet = page.getByTestId('fleet-size').getByTestId('overview-stat');
  const average = page.getByTestId('average-mileage');
  const SCORES = [/^[1-5]/, /^[1-5]/, /^[1-5]/];
  await signIn(STAFF);

  await step('the first account', async () => {
    await button(account(page, 'Sahyadri Roadways'), 'Overview').click();
    await expect(scores).toHaveText(SCORES);
    await expect(fleet.first()).toHaveText('60');
    await expect(page.getByTestId('usage')).toContainText(/Maps [\d.]+%/);
    await expect(best.getByRole('row')).toHaveCount(6);
    await expect(average).toHaveText(/^[1-9]/);
  });

  await step('another period has no average until its answer comes', async () => {
    await period.click();
    await sandbox.fail('dashboard_apis', { delay: 1500 });
    await chooseYesterday(page);
    await expect(period).toContainText('10 Mar 2026 - 10 Mar 2026');
    expect(await average.count()).toBe(0);
    await expect(scores).toHaveText(SCORES);
    await sandbox.recover();
    await expect(average).toHaveText(/^[1-9]/);
  });

  await step('one specification, in one card', async () => {
    await best.getByRole('combobox').click();
    const asked = page.waitForRequest((request) => Boolean(request.postData()?.includes('"spec.id":["')));
    await page
      .getByText(/clearway/i)
      .first()
      .click();
    await asked;
    await expect(best.getByRole('combobox')).toContainText(/clearway/i);
    await expect(button(page, 'Clear')).toHaveCount(1);
  });

  await step('the next account, while its answers are out', async () => {
    await button(page, 'Back').click();
    await sandbox.fail('dashboard_apis', { delay: 4000 });
    await sandbox.fail('accountwise', { delay: 4000 });
    await button(account(page, 'Deccan Freight North'), 'Overview').click();
    await expect(period).toContainText('4 Mar 2026 - 11 Mar 2026');
    await expect(best.getByRole('combobox')).toContainText('Select Spec');
    await expect(page.getByText('Aggregate Score')).toBeVisible();
    expect(await scores.or(average).or(fleet).allInnerTexts()).toEqual([]);
    expect(await page.getByRole('row').count(), 'only the headings').toBe(4);
  });

  await step('and with them', async () => {
    await sandbox.recover();
    await expect(scores).toHaveText(SCORES);
    await expect(fleet).toHaveCount(3);
    await expect(average).toHaveText(/^[1-9]/);
  });

  await step('a failure, which is tried again', async () => {
    await button(page, 'Back').click();
    await sandbox.fail('dashboard_apis', { code: 500 });
    await sandbox.fail('accountwise', { code: 500 });
    await button(account(page, 'Sahyadri Roadways'), 'Overview').click();
    await expect(button(best, /retry/i)).toHaveCount(3);
    await expect(fleet).toHaveText(['60', '--', '--']);
    await sandbox.recover();
    await button(page.getByTestId('fleet-size'), /try again/i).click();
    await expect(fleet).toHaveText(['60', /\d/, /\d/]);
    for (const left of [2, 1, 0]) {
      await button(best, /retry/i).first().click();
      await expect(button(best, /retry/i)).toHaveCount(left);
    }
    await expect(best.getByRole('row')).toHaveCount(6);
  });

  await step('an account without vehicles', async () => {
    await button(page, 'Back').click();
    await search(page).fill('Bhima Cargo');
    await button(account(page, 'Bhima Cargo'), 'Overview').click();
    await expect(scores).toHaveText(SCORES);
    await expect(fleet).toHaveText(['--', '0', '0']);
    await expect(page.getByTestId('fuel-thefts').getByTestId('widget-stat')).toHaveText('--');
  });
});

test('an overview ranks vehicles by what their reports say', async ({ page, signIn, pickAccount, step }) => {
  const best = page.getByTestId('best-mileage').getByRole('row').nth(1);
  const least = page.getByTestId('least-mileage').getByRole('row').nth(1);
  const figures = new Map<string, string[]>();
  await signIn(STAFF);

  await step('gas trucks among others have no figure until their specifications have come', async () => {
    const { promise: sentOff, resolve: sendOff } = Promise.withResolvers<void>();
    await page.route(/specsV2/, async (route) => {
      await sentOff;
      await route.continue();
    });
    await button(account(page, 'Sahyadri Roadways'), 'Overview').click();
    await expect(best).toHaveText(/^MH 12 .. \d{4}\d+ km$/);
    sendOff();
    await expect(best).toHaveText(/\d km\/kg[\d.]+ kg\d+ km$/);
    await button(page, 'Back').click();
  });

  for (const [name, unit] of [
    ['Deccan Earthworks', 'L/hr'],
    ['Deccan City Buses', 'kWh/km'],
  ] as const) {
    await step(`the overview of ${name}`, async () => {
      await button(account(page, name), 'Overview').click();
      for (const row of [best, least]) await expect(row).toContainText(unit);
      const rows = await Promise.all([best, least].map((row) => row.innerText()));
      const [lowest, highest] = rows.map((row) => Number(new RegExp(`([\\d.]+) ${unit}`).exec(row)?.[1]));
      expect(lowest).toBeLessThan(highest ?? 0);
      figures.set(name, [rows[0]?.split('\n')[0] ?? '', `${lowest} ${unit}`]);
      await button(page, 'Back').click();
    });
    await step(`the report of ${name}`, async () => {
      await pickAccount(name);
      await openFromMenu(page, 'Reports');
      const [plate = '', efficiency = ''] = figures.get(name) ?? [];
      const report = page.getByTestId('utilization-card').filter({ hasText: plate });
      await expect(report).toContainText(efficiency);
      await openFromMenu(page, 'Accounts');
    });
  }
});

test('staff page through the accounts and search them', async ({ page, signIn, sandbox, step }) => {
  await step('a failure, which is tried again', async () => {
    await sandbox.fail('account/listV2', { code: 500, times: 1 });
    await signIn(STAFF);
    await expect(page.getByText('Error in fetching accounts')).toBeVisible();
    await button(page, /try again/i).click();
    await expect(accounts(page).first()).toContainText('Marsolv India');
  });

  await step('a visit to a vehicle of one of them', async () => {
    await button(page, 'Search Vehicle').click();
    await page.getByPlaceholder('Search VIN/Plate/Chassis Number').fill('MH20');
    await page.getByRole('dialog').getByRole('button', { name: /•/ }).first().click();
    await expect(vehicles(page)).toHaveCount(1);
    await openFromMenu(page, 'Accounts');
  });

  await step('a search while the second page loads', async () => {
    await sandbox.fail('pnum=2', { delay: 1500, times: 1 });
    const aborted = page.waitForEvent('requestfailed', (request) => request.url().includes('pnum=2'));
    await scrollTo(page, page.getByTestId('list-placeholders'));
    await search(page).fill(' deccan ');
    await aborted;
    await expect(accounts(page)).toHaveText([/Deccan/, /Deccan/, /Deccan/, /Deccan/]);
  });

  await step('a search that finds nothing', async () => {
    await search(page).fill('zzz');
    await expect(page.getByText('Try searching again')).toBeVisible();
  });

  await step('all of them, once the text is deleted', async () => {
    await search(page).fill('');
    await expect(accounts(page).first()).toContainText('Marsolv India');
  });

  await step('a later page that fails leaves the others, and is tried again', async () => {
    await sandbox.fail('pnum=2', { code: 500, times: 1 });
    await scrollTo(page, button(page, /^try again$/i));
    await expect(accounts(page).last()).toBeVisible();
    // By key: the scroll that brings the button into view would cancel a press.
    await button(page, /^try again$/i).press('Enter');
    await scrollTo(page, account(page, 'Yamuna Tankers'));
  });
});

test.describe('in the USA', () => {
  test.use({ timezoneId: 'America/Chicago' });

  test('staff have the overview, but neither check-in nor history', async ({ page, signIn }) => {
    await signIn('ruth@marsolv.example');
    await expect(button(accounts(page).first(), 'Overview')).toBeVisible();
    await expect(button(page, 'check in')).toHaveCount(0);
    await button(page, 'Menu').click();
    await expect(button(page, /Accounts$/)).toBeVisible();
    await expect(page.getByText('Check-in History')).toHaveCount(0);
  });
});

test.describe("in the first partner's build", () => {
  test.use({ build: { THIRD_PARTY: 'ortex' } });

  test("a push of subscriptions, which a maker doesn't have, leads to the account's vehicles", async ({
    page,
    signIn,
    pickAccount,
    deliver,
  }) => {
    await signIn('divya@rudvalen.example');
    await pickAccount('Rudvalen Trucks');
    await page.getByRole('tab', { name: 'More', exact: true }).click();
    await button(page, 'Vehicle comparison').click();
    await button(page, 'Add Vehicle').click();
    await page.getByTestId('found-vehicle').first().click();
    await expect(page.getByText('Selected Vehicles: 1')).toBeVisible();
    await deliver('push', pushOf('rudvalenPune'));
    await expect(heading(page, 'Rudvalen Motors Pune')).toBeVisible();
    await expect(page.getByText('Selected Vehicles: 1')).toHaveCount(0);
  });

  test('staff get the bottom bar only once they have an account', async ({
    page,
    signIn,
    pickAccount,
    deliver,
  }) => {
    const tab = page.getByRole('tab', { name: /Vehicles$/ });
    await signIn(STAFF);
    await button(page, /^notifications/i).click();
    await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible();
    await expect(tab).toHaveCount(0);
    await deliver('backKey', null);
    await pickAccount('Sahyadri Roadways');
    await expect(tab).toBeVisible();
  });
});

test('a fleet owner has no accounts to choose from', async ({ page, signIn }) => {
  await signIn();
  await button(page, 'Menu').click();
  await expect(button(page, /Vehicles$/)).toBeVisible();
  await expect(button(page, /Accounts$/)).toHaveCount(0);
});
