/*
 * Drives the app's health screens in a browser and checks the faults and findings they show
 * against the vehicle records the back end sends. Where a test needs a vehicle of a certain kind,
 * it searches the fleet's data for one, so the expected counts, codes and severities follow from
 * that record. Findings and faults are reached from a card's bubble, a link or a push. The steps
 * of a test share one page and run in order, as each starts on the screen the last one left.
 * Failures are switched on through the sandbox and stay until it recovers.
 */
import type { Page } from '@playwright/test';
import { signInAndAsk } from './harness/alerts';
import { expect, test } from './harness/journey';
import { addNulls } from './harness/requests';
import { findVehicle } from './harness/vehicles';

/**
 * Milliseconds in a day: 24 × 60 × 60 × 1000.
 */
const DAY = 86_400_000;

/**
 * The part of a vehicle's record that these tests read. The optional fields may be missing, so the
 * searches below reach into them with optional chaining.
 */
interface Vehicle {
  id: string;
  tag: string;
  subscription: { status: string };
  /**
   * A status of 1 counts as live. The time t is in milliseconds, since it is compared with
   * Date.now().
   */
  dtcs_new: { code: string; status: number; t: number }[];
  health_algos?: Record<string, { algos: { health_status: number }; time: number }>;
  state_params?: { dpf_soot_loading?: { status: number } };
  drivers?: unknown[];
}

/**
 * Leaves out hidden matches: Playwright's assertions on a single element fail when a locator finds
 * several, and the same text may also stand in a part of the page that is out of sight.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const healthCards = (page: Page) => page.getByTestId('health-card');
const rowsOf = (page: Page) => page.getByTestId('fault-row').filter({ visible: true });
/**
 * Takes the last match, so that with one panel opened over another the later one in the document
 * closes first. The sharing step relies on this when it closes twice in a row.
 */
const close = (page: Page) =>
  page
    .getByRole('button', { name: /^close$/i })
    .last()
    .click();
const liveCodesOf = ({ dtcs_new }: Vehicle) => dtcs_new.filter(({ status }) => status === 1);

/** Signs in, and gives a way to pick a vehicle by what the back end tells of the whole fleet. */
async function enter(page: Page, signIn: () => Promise<void>) {
  // The wait is set up before the sign-in starts, because the list request leaves during it and
  // would otherwise be missed.
  const [request] = await Promise.all([page.waitForRequest(/vehicle\/getlist.*pnum=1/), signIn()]);
  // Asks the app's own question again with a page size of 200, so psize=20 becomes psize=200, and
  // a single answer covers up to 200 vehicles. The headers are reused so that the request counts
  // as the same user's.
  const url = request.url().replace(/psize=\d+/, 'psize=200');
  // Requests made through page.request bypass page.route, so the nulls that addNulls puts into the
  // app's answers do not turn up in this list.
  const { v }: { v: Vehicle[] } = await (await page.request.get(url, { headers: request.headers() })).json();
  const lapsed = ['overdue', 'inactive', 'suspended'];
  // The test's own condition comes on top of two fixed ones: the subscription has not lapsed, and
  // the record has findings. The result counts by truthiness, so a condition may end in a number
  // such as drivers?.length.
  return (isWanted: (vehicle: Vehicle) => unknown) => {
    const vehicle = v.find(
      (one) => !lapsed.includes(one.subscription.status) && one.health_algos && isWanted(one),
    );
    if (!vehicle) throw new Error('The sample fleet has no such vehicle');
    return vehicle;
  };
}

/**
 * Searching by tag first leaves a single card, so the button's name need not be unique in the
 * whole list.
 */
async function pressBubble(page: Page, { tag }: Vehicle, name: RegExp) {
  const card = await findVehicle(page, tag);
  await card.getByRole('button', { name }).click();
}

test('a bubble on a card leads to the finding, and that to what to do about it', async ({
  page,
  signIn,
  step,
}) => {
  const pick = await enter(page, signIn);
  // Needs a driver for the call at the end, and a filter status of 2, which the screen words as
  // MAJOR.
  const vehicle = pick(
    ({ health_algos, drivers }) => drivers?.length && health_algos?.dpf?.algos.health_status === 2,
  );

  await step('the findings, the worst first', async () => {
    await pressBubble(page, vehicle, /^ISSUES/);
    await expect(healthCards(page)).toHaveCount(5);
    await expect(healthCards(page).filter({ hasText: 'Fuel Rail Pressure' })).toContainText(
      /Ideal Range: \d+ - \d+ \w+/,
    );
    const words = ['good', 'minor', 'major', 'critical'];
    const statuses = Object.values(vehicle.health_algos ?? {}).map(({ algos }) => algos.health_status);
    // The default sort compares as text, which is right for single digits. Statuses 0, 2, 1 become
    // 2, 1, 0, so the card in place 0 must be named "major", the next "minor" and the last "good".
    for (const [place, status] of statuses.sort().reverse().entries()) {
      await expect(healthCards(page).nth(place).getByRole('img')).toHaveAccessibleName(
        new RegExp(`^${words[status]}$`, 'i'),
      );
    }
  });
  await step('the particulate filter', async () => {
    await healthCards(page).filter({ hasText: 'Diesel Particulate Filter' }).click();
    await expect(shown(page, 'MAJOR ISSUE')).toBeInViewport();
    await expect(shown(page, /at 40\+ km\/h for more than 1 h/)).toBeVisible();
    await expect(shown(page, 'Perform parked regeneration')).toBeVisible();
    await expect(shown(page, 'Possible Causes')).toBeVisible();
  });
  await step('its driver', async () => {
    await page.getByRole('button', { name: /call driver/i }).click();
    // A ratio of 1 asks for the whole button to be in view, so one cut off by the screen's edge
    // fails.
    await expect(page.getByRole('button', { name: /\d{5}/ }).last()).toBeInViewport({ ratio: 1 });
  });
});

test('an active fault code is explained and has a history, of which the next vehicle shows nothing', async ({
  page,
  sandbox,
  signIn,
  step,
  expectErrors,
}) => {
  // Has to be in place before the sign-in, which already loads the first list. A list of two
  // records reaches the app as record, null, record.
  await addNulls(page, /vehicle\/getlist|dtc\//);
  const pick = await enter(page, signIn);
  // Read in the page, because the app goes by the page's clock, which need not agree with that of
  // the test process.
  const now = await page.evaluate(() => Date.now());
  // The code has to turn up later in a history opened without choosing a period, so it must have
  // been set less than six days ago. One code is ruled out by its number.
  const isRecent = ({ code, t }: Vehicle['dtcs_new'][number]) => code !== '520372' && t > now - 6 * DAY;
  // With exactly one live code there is no doubt which one the first row and the history must
  // show.
  const first = pick((vehicle) => liveCodesOf(vehicle).length === 1 && liveCodesOf(vehicle).every(isRecent));
  const code = liveCodesOf(first)[0]?.code ?? '';
  // The second vehicle must not have the code at all, live or not. Otherwise finding it there
  // would not prove that something was left over from the first.
  const second = pick(
    (vehicle) => liveCodesOf(vehicle).length > 0 && vehicle.dtcs_new.every((other) => other.code !== code),
  );
  const openHistory = () => page.getByRole('button', { name: /fault codes history/i }).click();

  await step('the active code', async () => {
    await pressBubble(page, first, /^FAULTS/);
    await expect(rowsOf(page)).toHaveCount(first.dtcs_new.length);
    // The description follows the code without a space in the row's text, so the pattern wants a
    // capital and small letters straight after the digits. A row with the bare code fails.
    await expect(rowsOf(page).first()).toContainText(new RegExp(`${code}[A-Z][a-z]+`));
  });
  await step('its details', async () => {
    await rowsOf(page).first().click();
    await expect(page.getByRole('heading', { name: code, exact: true })).toBeInViewport();
    await expect(shown(page, /^MID: \d+ \(.+\)$/)).toBeVisible();
    await expect(page.getByRole('button', { name: /call driver/i })).toBeInViewport({ ratio: 1 });
  });
  await step('shared', async () => {
    await page.getByRole('button', { name: /^share$/i }).click();
    await expect(shown(page, `Fault Code of ${first.tag}`)).toBeVisible();
    // The first close takes away the sharing panel, and the second, after the check that it is
    // gone, the fault's details.
    await close(page);
    await expect(shown(page, `Fault Code of ${first.tag}`)).toBeHidden();
    await close(page);
  });
  await step('the history, up to now and on', async () => {
    const [request] = await Promise.all([page.waitForRequest(/\/history\?/), openHistory()]);
    const end = Number(new URL(request.url()).searchParams.get('end_time'));
    // The page's time is read after the request has left, so an end equal to the moment of the
    // press would fail: the period must reach beyond the present.
    expect(end).toBeGreaterThan(await page.evaluate(() => Date.now()));
    await expect(page.getByTestId('date-picker-button').last()).toBeInViewport({ ratio: 1 });
    // Given a list of one, the assertion also demands exactly one row. The last table is meant,
    // since the vehicle's own fault table may still be in the document.
    await expect(page.getByTestId('fault-table').last().getByTestId('fault-row')).toContainText([code]);
  });
  await step('a search that finds nothing', async () => {
    // The ampersand would split the query if the text went into an address without being encoded.
    await page.getByPlaceholder('Search codes...').fill('no&such');
    await expect(page.getByTestId('fault-table').last()).toContainText('No Logs Found');
    await page.getByRole('button', { name: 'Clear' }).last().click();
    await expect(page.getByTestId('fault-table').last()).toContainText(code);
    await close(page);
  });
  await step('the next vehicle, whose descriptions fail', async () => {
    expectErrors(/status of 500/);
    await sandbox.fail('dtc/', { status: 500 });
    await page.getByRole('button', { name: /back/i }).click();
    await pressBubble(page, second, /^FAULTS/);
    // The rows must appear in full number although their descriptions can't be loaded.
    await expect(rowsOf(page)).toHaveCount(second.dtcs_new.length);
    await expect(rowsOf(page).getByText(code, { exact: true })).toHaveCount(0);
  });
  await step('and so does its history, once', async () => {
    // The failure set for dtc/ is still on, so the history meets it too. It must be lifted before
    // the retry is pressed.
    await openHistory();
    await expect(shown(page, 'Something went wrong')).toBeVisible();
    await sandbox.recover();
    await page.getByRole('button', { name: /try again/i }).click();
    await expect(page.getByTestId('fault-table').last()).toBeInViewport();
  });
});

test('links open a fault code and a finding', async ({ page, sandbox, signIn, step, deliver }) => {
  const linkTo = (target: string) => `http://go.localhost:${new URL(sandbox.url).port}/in/${target}`;

  await step('a fault code, for somebody who is not signed in', async () => {
    // The link travels as a parameter of the app's own address, so its colons and slashes are
    // encoded.
    await page.goto(`/?link=${encodeURIComponent(linkTo('fault'))}`);
    await expect(shown(page, /^FMI: \d+$/)).toBeInViewport();
    await expect(shown(page, /^Set At: \d+ \w+ 2026/)).toBeVisible();
    await expect(page.getByRole('button', { name: 'Home' })).toBeVisible();
  });
  await step('a finding, while the app runs', async () => {
    await signIn();
    await expect(page.getByTestId('vehicle-card').first()).toBeVisible();
    // Delivered once the cards stand, so the link meets an app that is signed in and running,
    // unlike the page load in the step before.
    await deliver('url', linkTo('health'));
    await expect(shown(page, /^(MINOR|MAJOR|CRITICAL) ISSUE$/)).toBeInViewport();
    await expect(page.getByRole('button', { name: /call driver/i })).toBeInViewport({ ratio: 1 });
    await expect(shown(page, 'Health Details')).toHaveCount(0);
  });
});

test('a push opens its finding, at the second try if need be', async ({
  page,
  sandbox,
  signIn,
  step,
  expectErrors,
}) => {
  await signIn();
  await step("the notification can't be had", async () => {
    // Repeats the sending until it no longer throws, so the test does not depend on how soon after
    // the sign-in a push can be taken.
    await expect(() => sandbox.sendPush('meera@sahyadri.example', 'algo_output')).toPass();
    expectErrors(/status of 500/);
    // Set after the push has come but before it is pressed, so that what fails is fetching the
    // notification's content.
    await sandbox.fail('notification/get', { status: 500 });
    await page.getByRole('status', { name: 'Push notification' }).getByRole('button').first().click();
    await expect(shown(page, 'Something went wrong')).toBeVisible();
  });
  await step('now it can', async () => {
    await sandbox.recover();
    await page.getByRole('button', { name: /try again/i }).click();
    await expect(shown(page, /^(MINOR|MAJOR|CRITICAL) ISSUE$/)).toBeInViewport();
    await expect(shown(page, /^Set At: \d+ Mar 2026/i)).toBeVisible();
  });
});

// The number is how often the causes must appear, and also picks the verb in the title. Without a
// username, signIn uses its default user.
for (const [username, causes] of [
  ['leela@deccanfreight.example', 0],
  [undefined, 1],
] as const) {
  test(`a link that starts the app ${causes ? 'shows' : 'hides'} causes by the type of user`, async ({
    page,
    sandbox,
    signIn,
    step,
  }) => {
    await signIn(username);
    await step('a fault code', async () => {
      const link = `http://go.localhost:${new URL(sandbox.url).port}/in/fault`;
      await page.goto(`/?link=${encodeURIComponent(link)}`);
      // Seeing the symptoms first proves that the details have loaded. A count of 0 causes would
      // otherwise pass on an empty screen.
      await expect(shown(page, /^Symptoms/)).toBeVisible();
      await expect(shown(page, /^Causes/)).toHaveCount(causes);
    });
    await step('home', async () => {
      await page.getByRole('button', { name: 'Home' }).click();
      await expect(page.getByPlaceholder(/^Search/).first()).toBeVisible();
    });
  });
}

test('a link that starts the app gives advice by the soot load, and none while that is unknown', async ({
  page,
  sandbox,
  signIn,
  step,
}) => {
  const { ask, linkTo } = await signInAndAsk(page, signIn);
  const fleet: Vehicle[] = (await ask('vehicle/getlist?pnum=1&psize=200&dpf=true&algos_only=true')).v;
  // The finding itself is only minor (1) while the soot load has status 2, so advice to regenerate
  // has to come from the load.
  const vehicle = fleet.find(
    ({ health_algos, state_params }) =>
      health_algos?.dpf?.algos.health_status === 1 && state_params?.dpf_soot_loading?.status === 2,
  );
  if (!vehicle) throw new Error('The sample fleet has no full filter with a minor issue');
  // The target joins the vehicle's id, the kind and the time of the finding with hyphens.
  const link = await linkTo(`${vehicle.id}-algo_output-${vehicle.health_algos?.dpf?.time}`);

  await step('the truck needs a regeneration', async () => {
    await page.goto(`/?link=${encodeURIComponent(link)}`);
    await expect(shown(page, /^regeneration is required/i)).toBeVisible();
  });
  await step("its record can't be had", async () => {
    // The page is loaded anew after this, so the soot load can't be remembered from the step
    // before. The finding still comes, as its request is not the one that fails.
    await sandbox.fail('vehicle/getlist', { code: 500 });
    await page.goto(`/?link=${encodeURIComponent(link)}`);
    await expect(shown(page, 'MINOR ISSUE')).toBeVisible();
    await expect(shown(page, /no urgent action|recommendation/i)).toHaveCount(0);
  });
});

test('a bus shows how warm its battery is and will be, and never that of the bus before', async ({
  page,
  sandbox,
  signIn,
  step,
  expectErrors,
}) => {
  const pick = await enter(page, () => signIn('neha@deccanfreight.example'));
  const first = pick(() => true);
  // A locator looks afresh at each use, so this one serves for both buses.
  const forecast = healthCards(page).filter({ hasText: /battery temperature forecasting/i });

  await step('the card', async () => {
    await pressBubble(page, first, /^ISSUES/);
    await expect(forecast).toContainText(/Context range\d+ - \d+ °C/);
  });
  await step('the chart', async () => {
    await forecast.click();
    await expect(page.getByRole('row', { name: /^Context .*(GOOD|MINOR|MAJOR|CRITICAL)$/ })).toBeInViewport();
    await expect(page.getByRole('cell', { name: '20 - 35 °C' }).first()).toBeInViewport();
  });
  await step('the next bus, about which nothing comes', async () => {
    await close(page);
    // The first bus's card must be back before the failure is switched on, so that only what is
    // asked afterwards is hit.
    await expect(forecast).toBeVisible();
    expectErrors(/status of 500/);
    await sandbox.fail('/health_algos', { status: 500 });
    await page.getByRole('button', { name: /back/i }).click();
    await pressBubble(
      page,
      pick(({ id }) => id !== first.id),
      /^ISSUES/,
    );
    await expect(shown(page, 'Something went wrong')).toBeVisible();
    // The error alone is not enough: the forecast of the first bus must be gone as well. It may
    // return only after the retry, now for the second.
    await expect(forecast).toHaveCount(0);
    await sandbox.recover();
    await page.getByRole('button', { name: /^try again$/i }).click();
    await expect(forecast).toBeVisible();
  });
});
