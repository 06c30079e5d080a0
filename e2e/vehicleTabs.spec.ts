/*
 * Opens single vehicles and follows them through the sheet over the map and the tabs for fuel,
 * AdBlue, charge and faults. Vehicles are mostly picked by asking the back end for the fleet and
 * taking one that has what the test needs. Many checks count requests: a watcher is a list that
 * grows as matching requests go out, so where it is set up decides what it counts. Failures are
 * switched on in the sandbox just before the action that should meet them, and steps rely on the
 * tab, period and expanded lists left by earlier ones.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { readWorkbook } from '../src/core/files/readWorkbook';
import { signInAndAsk } from './harness/alerts';
import { button } from './harness/controls';
import { expect, test } from './harness/journey';
import { openMovingVehicle, pressMapView } from './harness/maps';
import { addNulls, watchRequests } from './harness/requests';
import { openVehicle } from './harness/vehicles';

interface ListedVehicle {
  tag: string;
  is_adblue?: boolean;
  subscription: { status: string };
  connection_status: { info_string: string };
}

const tab = (page: Page, name: RegExp) => page.getByRole('tab', { name });

/** Signs in and opens the first vehicle of the fleet that is in order and suits. */
async function openSuitable(page: Page, signIn: () => Promise<void>, suits: (one: ListedVehicle) => unknown) {
  const { ask } = await signInAndAsk(page, signIn);
  const fleet: ListedVehicle[] = (await ask('vehicle/getlist?pnum=1&psize=20&lastloc=true')).v;
  // `suits` is judged by truthiness: a vehicle without `is_adblue` counts as one without a tank,
  // and `Boolean` accepts the first that is active and connected. Only the 20 vehicles of the
  // first page are considered.
  const { tag = '' } =
    fleet.find(
      (one) =>
        suits(one) &&
        one.subscription.status === 'active' &&
        one.connection_status.info_string === 'Connected',
    ) ?? {};
  await openVehicle(page, tag);
}

/** How much of the sheet's cards can be seen. */
async function sheetHeight(page: Page) {
  // A sheet that isn't shown has no box and gives NaN, which equals no height and exceeds none, so
  // polls keep waiting. In a window 844 high, a top edge at 668 gives 176.
  const top = (await page.getByTestId('vehicle-sheet').boundingBox())?.y ?? Number.NaN;
  return Math.round((page.viewportSize()?.height ?? 0) - top);
}

/**
 * Heights passed to `seeSheetAt` include the handle above the cards, which `sheetHeight` leaves
 * out: 200 is met at 176, and 100 at 76.
 */
const HANDLE = 24;
const seeSheetAt = (page: Page, height: number) => expect.poll(() => sheetHeight(page)).toBe(height - HANDLE);

async function pullSheetUp(page: Page) {
  // The press below goes to fixed coordinates, so the sheet must have come to rest at its lower
  // position first.
  await seeSheetAt(page, 200);
  await page.mouse.move(195, 655);
  await page.mouse.down();
  // Ten moves in between make this a drag of about 45 pixels at a time instead of a single jump.
  await page.mouse.move(195, 200, { steps: 10 });
  await page.mouse.up();
  await expect.poll(() => sheetHeight(page)).toBeGreaterThan(660);
}

/**
 * The period picker must be open already. This doesn't wait for the new data, so a caller that
 * needs the answer has to start waiting beforehand.
 */
async function pickLast30Days(page: Page) {
  await tab(page, /^month$/i).click();
  await page.getByRole('radio', { name: /last 30 days/i }).click();
  await button(page, /^submit$/i).click();
}

test('the sheet leads to the tanks, where a period is picked and a filling logged', async ({
  page,
  signIn,
  step,
  sandbox,
  expectErrors,
}) => {
  // Both watchers start before the vehicle is opened, so they include the requests made for the
  // cards of the sheet.
  const fuel = watchRequests(page, 'fuel/infoV2');
  const adBlue = watchRequests(page, 'adblue/info');
  const fillings = page.getByTestId('fillings').getByTestId('tank-event');
  await openSuitable(page, signIn, ({ is_adblue }) => is_adblue);

  await step('pull the sheet up', async () => {
    await pullSheetUp(page);
    await page.getByTestId('driver-card').scrollIntoViewIfNeeded();
    await expect(page.getByTestId('driver-card').getByRole('button').first()).toBeVisible();
    // Read inside the page, because the app takes the end of the period from the page's clock,
    // which may differ from that of the test process.
    const shownAt = await page.evaluate(() => Date.now());
    const today = page.waitForRequest(/dashboard_apis\/fetch/);
    await page.getByTestId('utilization-card').getByRole('combobox').click();
    await page.getByText('Today', { exact: true }).click();
    // Up to this moment, not to that of the app's start.
    const { lte } = (await today).postDataJSON().filter[0]['trip.start_time'];
    expect(Date.parse(lte)).toBeGreaterThan(shownAt);
  });
  await step('the fuel card opens its tab, which needs no request of its own', async () => {
    await page.getByTestId('fuel-card').click();
    await expect(page.getByTestId('fuel-tab').getByTestId('level-chart')).toBeInViewport({ ratio: 1 });
    await seeSheetAt(page, 100);
    // The one request each was made when the vehicle opened; the fuel tab draws from the same
    // answer.
    expect([fuel.length, adBlue.length]).toEqual([1, 1]);
  });
  await step('a longer period has more fillings than are shown at first', async () => {
    const answer = page.waitForResponse(/fuel\/infoV2/);
    await page.getByTestId('period-row').click();
    await pickLast30Days(page);
    const events: { type: string }[] = (await (await answer).json()).fuel_alerts;
    // The answer mixes several types of event, and only this one belongs to the fillings. Its
    // count also appears on the button that shows them all.
    const count = events.filter(({ type }) => type === 'fuel_bhara').length;
    await expect(fillings).toHaveCount(3);
    await page
      .getByTestId('fillings')
      .getByRole('button', { name: `show all ${count} alerts` })
      .click();
    await expect(fillings).toHaveCount(count);
    await page.getByTestId('period-row').scrollIntoViewIfNeeded();
  });
  await step('type what was really filled in', async () => {
    await fillings.first().getByRole('button', { name: 'Add Filling Log' }).click();
    await page.getByPlaceholder(/amount/i).fill('123.5');
  });
  await step('the card shows it without another request, and after one', async () => {
    await button(page, /^save$/i).click();
    // Label and figure are separate elements, so their texts join without a space.
    await expect(fillings.first()).toContainText('Filling Log123.5 L');
    // One request for opening the vehicle and one for the 30 days. Saving added none, so the card
    // shows what was typed; after the refresh it shows what the back end kept.
    expect(fuel).toHaveLength(2);
    await Promise.all([page.waitForResponse(/fuel\/infoV2/), button(page, /^refresh$/i).click()]);
    await expect(fillings.first()).toContainText('Filling Log123.5 L');
  });
  await step('AdBlue keeps a period of its own, and a failed request leaves no old events', async () => {
    // Inside this step the name stands for the tab and hides the outer list of requests.
    const adBlue = page.getByTestId('adblue-tab');
    await tab(page, /^adblue$/i).click();
    await expect(adBlue.getByTestId('level-chart')).toBeInViewport({ ratio: 1 });
    // The fuel tab is at 30 days by now, so its choice hasn't spread to this one.
    await expect(adBlue.getByTestId('period-row')).toContainText('Last 7 Days');
    expectErrors(/adblue\/info/);
    await sandbox.fail('adblue/info', { status: 500 });
    await adBlue.getByRole('button', { name: /^refresh$/i }).click();
    await expect(adBlue.getByText('Something went wrong')).toBeVisible();
    await expect(adBlue.getByTestId('tank-event')).toHaveCount(0);
  });
  await step('a filling opens its details', async () => {
    await tab(page, /^fuel$/i).click();
    await fillings.first().getByText('ECU Odometer').click();
    await expect(page.getByTestId('alert-body')).toContainText('123.5');
  });
});

test('a minute of driving asks for the vehicle and its address, and for nothing of its tabs', async ({
  page,
  signIn,
  passTime,
}) => {
  await signIn();
  await openMovingVehicle(page);
  await tab(page, /^fuel$/i).click();
  // A handle holds on to this one element, unlike a locator, which would find a redrawn chart just
  // as well.
  const chart = await page.getByTestId('level-chart').elementHandle();
  // Watching starts once the vehicle and its fuel tab are open, so only requests made while
  // driving count. The order must match the names that the counts are given below.
  const requests = [
    'fuel/infoV2',
    'adblue/info',
    'driver/getbyids',
    'dashboard_apis',
    'trip/',
    'geo/address',
    'getlist',
  ].map((part) => watchRequests(page, part));
  await tab(page, /^map$/i).click();
  // Six positions, ten seconds apart, make the minute. Waiting for an address in each round keeps
  // the rounds from running ahead of the app.
  for (let fix = 0; fix < 6; fix += 1) {
    await Promise.all([page.waitForResponse(/geo\/address/), passTime(10_000)]);
  }
  // The upper limit below would also be met by a vehicle that is never refreshed, so one refresh
  // is required here.
  await page.waitForResponse(/vehicle\/getlist/);
  const [fuel, adBlue, drivers, dashboard, trips, addresses, refreshes] = requests.map(
    ({ length }) => length,
  );
  expect({ fuel, adBlue, drivers, dashboard, trips }).toEqual({
    fuel: 0,
    adBlue: 0,
    drivers: 0,
    dashboard: 0,
    trips: 0,
  });
  // One for each position; the journey's own seconds may bring one or two more.
  expect(Math.max(addresses ?? 0, refreshes ?? 0)).toBeLessThanOrEqual(8);
  expect(await chart?.evaluate(({ isConnected }) => isConnected), 'the chart was never drawn anew').toBe(
    true,
  );
});

test('the replay closes the sheet over the map alone, however often the tab changes', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openMovingVehicle(page);
  await button(page, /history$/i).click();
  // The first round comes straight from opening the replay, the second from the fuel tab, which
  // had brought the sheet back.
  for (let visit = 0; visit < 2; visit += 1) {
    await expect(page.getByTestId('vehicle-sheet')).toBeHidden();
    await tab(page, /^fuel$/i).click();
    await seeSheetAt(page, 100);
    await tab(page, /^map$/i).click();
  }
});

test('a vehicle that has never reported shows nothing of the one before', async ({ page, signIn, step }) => {
  // No live feed, which would bring its position.
  await page.routeWebSocket(/./, () => {});
  const { ask } = await signInAndAsk(page, signIn);
  const fleet: (ListedVehicle & { id: string; fuel_enabled?: boolean })[] = (
    await ask('vehicle/getlist?pnum=1&psize=20&lastloc=true')
  ).v;
  // Both need a fuel tank, or the tank of the second couldn't be told from one left over from the
  // first.
  const [first, silent] = fleet.filter((one) => one.fuel_enabled && one.subscription.status === 'active');
  // Later list answers still come from the back end, but lose the last state of the second
  // vehicle. An undefined field vanishes when the answer is written as JSON, as if it had never
  // been there.
  await page.route(/vehicle\/getlist/, async (route) => {
    const json = await (await route.fetch()).json();
    for (const one of json.v ?? []) if (one.id === silent?.id) one.last_state = undefined;
    // The headers of the real answer aren't passed on, so the one that lets a page of another
    // origin read it is set again.
    await route.fulfill({ json, headers: { 'access-control-allow-origin': '*' } });
  });

  await step('the map and the tank of the first', async () => {
    await openVehicle(page, first?.tag ?? '');
    await expect(page.getByTestId('vehicle-map')).toBeVisible();
    await tab(page, /^fuel$/i).click();
    await expect(page.getByTestId('level-chart')).toBeVisible();
    await button(page, /^back$/i).click();
  });
  await step('no map, and a tank of its own', async () => {
    // The request must name the second vehicle. Without this wait, the chart seen at the end might
    // be drawn from the first one's tank.
    const ownTank = page.waitForResponse(new RegExp(`fuel/infoV2.*${silent?.id}`));
    await openVehicle(page, silent?.tag ?? '');
    await ownTank;
    await expect(page.getByTestId('screen-MapScreen')).toBeVisible();
    await expect(page.getByTestId(/^(vehicle-map|vehicle-sheet|fuel-tab)$/)).toHaveCount(0);
    await tab(page, /^fuel$/i).click();
    await expect(page.getByTestId('level-chart')).toBeVisible();
  });
  // A list request may still be in a handler when the test ends, and its failure then must not
  // count.
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

test('an electric bus shows its charge on both axes and exports its sessions', async ({
  page,
  signIn,
  step,
  sandbox,
  expectErrors,
}) => {
  // Collects by what each efficiency request groups its data, in the order sent, to tell later
  // which axis was asked for and how often.
  const groupings: string[] = [];
  page.on('request', (request) => {
    if (request.postData()?.includes('downsampled_efficiency'))
      groupings.push(...request.postDataJSON().group_by);
  });
  const chart = page.getByTestId('soc-chart');
  await openSuitable(page, () => signIn('neha@deccanfreight.example'), Boolean);

  await step('the charge card opens its tab', async () => {
    await pullSheetUp(page);
    await page.getByTestId('soc-card').click();
    await expect(page.getByTestId('charging-session')).toHaveCount(3);
    await expect(chart).toContainText('Odometer');
    await chart.scrollIntoViewIfNeeded();
  });
  await step('whoever comes back from a session finds the whole list, as they left it', async () => {
    const details = page.getByTestId('screen-AlertDetailsScreen');
    await button(page, /^show all/i).click();
    // Set up after the list is expanded, so it counts only what opening a session and coming back
    // cause.
    const asked = watchRequests(page, 'alertlog/');
    await page.getByTestId('charging-session').last().click();
    await expect(details).toContainText('Start Soc');
    await button(page, /^close$/i).click();
    await expect(details).toHaveCount(0);
    // This button is there only while the whole list is shown, so pressing it proves that the list
    // was still expanded.
    await button(page, /^collapse$/i).click();
    expect(asked).toEqual([]);
  });
  await step('the other axis costs one request, and Retry keeps it', async () => {
    expectErrors(/dashboard_apis/);
    await sandbox.fail('dashboard_apis/fetch', { status: 500 });
    await page.getByText('Soc vs Time').click();
    await expect(chart.getByRole('alert')).toBeVisible();
    await sandbox.recover();
    await chart.getByRole('button', { name: /retry/i }).click();
    await expect(chart).toContainText('Time');
    // "x" was asked for when the tab opened, the first "t" failed and the second came from Retry,
    // which therefore kept the new axis. Visiting a session added nothing.
    expect(groupings).toEqual(['x', 't', 't']);
  });
  await step('whoever comes back from another page gets the newest sessions', async () => {
    await button(page, 'Notifications').click();
    await expect(chart).toBeHidden();
    // Coming back from a session asked for nothing, but coming back from another page must ask.
    // The wait starts before Escape, so a quick request isn't missed.
    const asked = page.waitForRequest(/alertlog\//);
    await page.keyboard.press('Escape');
    await asked;
    await expect(page.getByTestId('charging-session')).toHaveCount(3);
  });
  await step('a failed export says so', async () => {
    await sandbox.fail('dashboard_apis/export', { status: 500 });
    await button(page, /share$/i).click();
    // By its role: the notifications, left before they were asked for, say the same behind this page.
    await expect(page.getByRole('alert')).toHaveText(/^something went wrong/i);
    // The next step exports for real and would otherwise meet the same failure.
    await sandbox.recover();
  });
  await step('the spreadsheet holds the sessions that are listed', async () => {
    // The button names the number of sessions: "Show all 7" gives 7. Without a number this is NaN,
    // and no list of rows has that length.
    const listed = Number((await button(page, /^show all/i).textContent())?.match(/\d+/));
    const [file] = await Promise.all([page.waitForEvent('download'), button(page, /share$/i).click()]);
    expect(file.suggestedFilename()).toMatch(/^CHARGING_SESSION-MH14.*\.xlsx$/);
    const [rows = []] = Object.values(readWorkbook(await readFile(await file.path())));
    // The first row holds the headings, so 7 sessions make 8 rows.
    expect(rows.slice(1)).toHaveLength(listed);
  });
});

test.describe('in the USA', () => {
  test.use({ timezoneId: 'America/Chicago' });

  test('the axis of a chart counts the miles that its tooltip tells', async ({ page, signIn, step }) => {
    const chart = page.getByTestId('level-chart');
    // Drops everything up to the last colon and then whatever isn't a digit: "Odometer: 12,345 mi"
    // gives 12345. It suits whole numbers only, since a decimal point would go too.
    const figuresIn = (texts: string[]) => texts.map((text) => Number(text.replace(/^.*: |\D/gs, '')));
    await addNulls(page, /adblue\/info/);
    await openSuitable(page, () => signIn('grace@prairieline.example'), Boolean);
    await step('tap the middle of the chart', async () => {
      await tab(page, /^fuel$/i).click();
      await expect(chart).toBeInViewport({ ratio: 1 });
      await expect(chart).toContainText('(miles)');
      // The thousands comma tells the labels of the odometer axis from those of the level.
      const ticks = figuresIn(await chart.getByText(/^\d+,\d{3}$/).allTextContents());
      await chart.tap();
      const [told = 0] = figuresIn([(await chart.getByText(/Odometer: .* mi/).textContent()) ?? '']);
      // The ratio may be off by less than 0.05: 50,400 over 50,000 is 1.008 and passes. Miles
      // against kilometres would give about 1.6 or 0.6.
      expect(told / (ticks[0] ?? 0)).toBeCloseTo(1, 1);
    });
    await step('the level of DEF is drawn in the gallons that stand above it', async () => {
      await tab(page, /^def$/i).click();
      const tank = page.getByTestId('adblue-tab');
      const [capacity = 0] = figuresIn([
        (await tank
          .getByText(/^\d+ gal$/)
          .last()
          .textContent()) ?? '',
      ]);
      const levels = figuresIn(
        await tank
          .getByTestId('level-chart')
          .getByText(/^\d\d?$/)
          .allTextContents(),
      );
      expect(capacity).toBeGreaterThan(0);
      // The axis may reach somewhat above a full tank: 10 gallons allow labels up to 15. The same
      // tank in litres would need about 38.
      expect(Math.max(...levels)).toBeLessThanOrEqual(capacity * 1.5);
    });
  });
});

test('a branch manager gets the cards and tabs of her pages only', async ({ page, signIn }) => {
  const adBlue = watchRequests(page, 'adblue/info');
  await openSuitable(
    page,
    () => signIn('kavita@sahyadri.example'),
    ({ is_adblue }) => is_adblue,
  );
  // The sheet isn't pulled up here, so the card need only exist. Waiting for it also gives the
  // absent cards below their chance to appear.
  await expect(page.getByTestId('fuel-card')).toBeAttached();
  await expect(page.getByRole('tab').filter({ visible: true })).toHaveText([/map/i, /fuel/i]);
  await expect(page.getByTestId(/^(adblue|driver)-card$/)).toHaveCount(0);
  // The vehicle does have an AdBlue tank, so it is her account that keeps the app from asking
  // about it.
  expect(adBlue).toEqual([]);
});

test('a vehicle that could not be fetched says so on every tab, and is fetched again', async ({
  page,
  signIn,
  pickAccount,
  sandbox,
  step,
}) => {
  await signIn('sanjay@rudvalen-pune.example');
  await pickAccount('Rudvalen Motors Pune');
  await pressMapView(page);
  // The home list doesn't hold it.
  await page.getByRole('tab', { name: 'Other Territory Vehicles' }).click();
  await button(page, 'Search Vehicle').click();
  const vehicles = page.getByRole('dialog').getByRole('button', { name: /^[A-Z]{2}\d/, disabled: false });
  // Switched on only after the lists have loaded, so it is the fetch of the chosen vehicle that
  // fails.
  await sandbox.fail('vids=', { code: 500 });
  await vehicles.last().click();

  await step('it failed', async () => {
    await expect(button(page, /^try again$/i)).toBeVisible();
    await tab(page, /^faults$/i).click();
    await expect(button(page, /^try again$/i)).toBeInViewport();
    await expect(page.getByTestId('fault-table')).toHaveCount(0);
  });
  await step('it comes', async () => {
    await sandbox.recover();
    // Pressed on the faults tab, yet the sheet must come back as well: one retry serves the whole
    // vehicle.
    await button(page, /^try again$/i).click();
    await expect(page.getByTestId('fault-table').first()).toBeVisible();
    await expect(page.getByTestId('vehicle-sheet')).toBeVisible();
  });
});
