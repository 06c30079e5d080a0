/*
 * Follows the vehicle comparison in a partner's build, for a truck maker, a dealer, a construction
 * maker and a maker's customer, and checks that other accounts do not get it. The helpers form a
 * chain: openComparison leads to the empty selection, compare fills it through pick and waits for
 * the result, and expand opens a section before its rows are read. A figure is found by its key,
 * with one element for each vehicle in the order of the cards. Tests watch the comparison's
 * requests to tell what is loaded again and what is not.
 */
import type { Page } from '@playwright/test';
import { button } from './harness/controls';
import { expect, test } from './harness/journey';
import { watchRequests } from './harness/requests';

test.use({ build: { THIRD_PARTY: 'ortex' } });

const UPRIGHT = { width: 360, height: 640 };
const ON_ITS_SIDE = { width: 640, height: 360 };

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const section = (page: Page, title: string) => page.getByRole('group', { name: title, exact: true });
const search = (page: Page) => page.getByRole('dialog').getByPlaceholder('Search Vehicle');
const cards = (page: Page) => page.getByTestId('compared-vehicle');
/**
 * More than one element can carry this id, so the last visible one is taken.
 */
const period = (page: Page) => page.getByTestId('comparison-period').filter({ visible: true }).last();
/** One item, in the column of each vehicle. */
const row = (page: Page, key: string) => page.getByTestId(`compared-${key}`);

async function openComparison(page: Page) {
  await tab(page, 'More').click();
  await button(page, 'Vehicle comparison').click();
  await expect(page.getByText('Select Vehicles')).toBeVisible();
}

/** Takes the first vehicle of a model from the open picker, and tells its plate. */
async function pick(page: Page, model: string) {
  const vehicle = page.getByTestId('found-vehicle').filter({ hasText: model }).first();
  // The plate is the first line of the entry. It is read before the click, because the picker
  // closes with it.
  const [plate = ''] = (await vehicle.innerText()).split('\n');
  await vehicle.click();
  await expect(search(page)).toBeHidden();
  return plate;
}

/**
 * Expects the empty selection. The plates come back in the order of the models, which is also the
 * order of the cards, and the wait for one fuel figure per vehicle means that the result is there.
 */
async function compare(page: Page, ...models: string[]) {
  const plates: string[] = [];
  for (const model of models) {
    await button(page, 'Add Vehicle').click();
    plates.push(await pick(page, model));
  }
  await button(page, 'Compare').click();
  await expect(row(page, 'fe')).toHaveCount(models.length);
  return plates;
}

async function addByMenu(page: Page) {
  await button(page, 'Comparison menu').click();
  await page.getByRole('menuitem', { name: 'Add Vehicle' }).click();
}

/**
 * Needs the date picker to be open already, at a tab that offers last week.
 */
async function pickLastWeek(page: Page) {
  await page.getByRole('radio', { name: /last week/i }).click();
  await button(page, /^submit$/i).click();
  await expect(period(page)).toContainText(/last week/i);
}

/**
 * Expects the section to be closed. It then scrolls the heading up so that the rows below it come
 * into view.
 */
async function expand(page: Page, title: string) {
  const heading = button(page, title);
  await heading.click();
  await expect(heading).toHaveAttribute('aria-expanded', 'true');
  await heading.evaluate((element) => element.scrollIntoView());
}

/** Nothing sticks out of its card or column, and the columns stand under their cards. */
async function expectColumnsToFit(page: Page) {
  // The pattern takes in the cards as well as the rows, since their id begins in the same way. One
  // pixel of overflow is let pass, because the browser rounds these sizes.
  const boxes = await page.getByTestId(/^compared-/).evaluateAll((elements) =>
    elements.map((element) => ({
      left: Math.round(element.getBoundingClientRect().left),
      overflows: element.scrollWidth > element.clientWidth + 1,
    })),
  );
  expect(boxes.filter(({ overflows }) => overflows)).toEqual([]);
  // Cards and rows may use just as many different left edges as there are vehicles. With three
  // vehicles, a single row shifted against its card would make a fourth.
  expect(new Set(boxes.map(({ left }) => left)).size).toBe(await cards(page).count());
}

test.describe('the truck maker', () => {
  test.beforeEach(async ({ page, signIn, pickAccount }) => {
    await page.setViewportSize(UPRIGHT);
    await signIn('divya@rudvalen.example');
    await pickAccount('Rudvalen Trucks');
  });

  test('compares two trucks, whose figures are those of their reports', async ({ page, step, deliver }) => {
    const reported = page.getByTestId('utilization-card');
    let report = '';
    await step('read a truck’s report for last week', async () => {
      await tab(page, 'Reports').click();
      await expect(reported.first()).toBeVisible();
      const before = await reported.first().innerText();
      await page.getByTestId('report-period').click();
      await page.getByRole('tab', { name: /^week$/i }).click();
      await page.getByRole('radio', { name: /last week/i }).click();
      await button(page, /^submit$/i).click();
      // The old figures can stay until the new ones arrive, so the card must first differ from
      // what it said before. Both sides have to use the inner text, as the text content lacks its
      // line breaks.
      await expect(reported.first()).not.toHaveText(before, { useInnerText: true });
      // Commas are taken out because parsing stops at them: "1,204" would be read as 1.
      report = (await reported.first().innerText()).replaceAll(',', '');
    });
    // The first line of the card is the plate. Its spaces and signs are dropped, so "MH 12 AB
    // 1234" becomes "MH12AB1234".
    const plate = report.split('\n')[0]?.replace(/\W/g, '') ?? '';

    await step('look behind More', async () => {
      await tab(page, 'More').click();
      // A trial click checks that the button could be pressed without pressing it. The menu stays
      // open for the back key that follows.
      await button(page, 'Vehicle comparison').click({ trial: true });
    });
    await deliver('backKey', null);
    await expect(tab(page, 'More')).toHaveAttribute('aria-expanded', 'false');
    await expect(reported.first()).toBeVisible();

    await step('open the comparison', async () => {
      await openComparison(page);
      await expect(button(page, 'Compare')).toBeDisabled();
      // Two vehicles are needed, and the slots are filled from the front, so the last one cannot
      // be used yet.
      await expect(button(page, 'Free slot').last()).toBeDisabled();
    });
    await step('search for the truck', async () => {
      await button(page, 'Free slot').first().click();
      // The spaces around the plate must not disturb the search. The list with a single pattern
      // then demands exactly one result.
      await search(page).fill(` ${plate} `);
      await expect(page.getByTestId('found-vehicle')).toHaveText([new RegExp(plate)]);
    });
    await step('choose it and a second one', async () => {
      // pick filters by any text of an entry, so a plate does as well as a model.
      await pick(page, plate);
      await button(page, 'Add Vehicle').click();
      await pick(page, 'Haulmark 4228');
      await period(page).click();
      await pickLastWeek(page);
      await expect(page.getByText('Selected Vehicles: 2')).toBeVisible();
    });
    await step('compare', async () => {
      await button(page, 'Compare').click();
      await expect(row(page, 'fe')).toHaveText([/\d kmpl$/, /\d kmpl$/]);
      await expect(tab(page, 'More')).toBeHidden();
      // A section that is still closed has no rows in the document.
      await expect(row(page, 'totalDistance')).toHaveCount(0);
      await expect(button(page, 'Remove vehicle')).toHaveCount(0);
    });

    // Gives for each section one key and the pattern of its figure. Labels and figures run
    // together in the text content, as in "Flat40 %Uphill35 %Downhill25 %".
    const figures = {
      Route: ['terrain', /Flat\d+ %Uphill\d+ %Downhill\d+ %/],
      'Vehicle Usage': ['adblueConsumed', /\d L \([\d.]+ %\)/],
      'Driving Behavior': [
        'incidents',
        /Free Running\d+Over Speeding\d+Hard Braking\d+Harsh Acceleration\d+$/,
      ],
      'Vehicle Health': ['vehicleAge', /\d\d Y \d\d M/],
      'Gear Utilization': ['gearUtilization', /Ninth Gear\d+ %$/],
      'Current State': ['device', /Connected|Disconnected|No External Power/],
    } as const;
    for (const [title, [key, figure]] of Object.entries(figures)) {
      await step(`open ${title}`, async () => {
        await expand(page, title);
        await expect(row(page, key).last()).toHaveText(figure);
      });
    }
    // Maps a key of the comparison to the label of the same figure in the report.
    const inReport = {
      totalDistance: 'Distance',
      fe: 'Mileage',
      averageSpeed: 'Speed',
      fuelIdling: 'Fuel Used On Idle',
    };
    // The figure is the last line of the compared row, and in the report it is what follows the
    // label: "Mileage\n3.52 kmpl" is split after the label and parsed to 3.52, as parsing stops at
    // the unit. Two digits allow a difference below 0.005, none allows one below 0.5.
    for (const [key, label] of Object.entries(inReport)) {
      const compared = (await row(page, key).first().innerText()).split('\n').at(-1) ?? '';
      const [, figure = ''] = report.split(`${label}\n`);
      // The comparison tells fuel in whole litres.
      expect(Number.parseFloat(compared), label).toBeCloseTo(Number.parseFloat(figure), key === 'fe' ? 2 : 0);
    }
    await expectColumnsToFit(page);
  });

  test('masks the plates, and leaves only by the warning', async ({ page, step, deliver }) => {
    const warning = page.getByRole('alertdialog', { name: 'Go back?' });
    await openComparison(page);
    const [plate = ''] = await compare(page, 'Haulmark 4228', 'Longreach');
    await period(page).click();
    await pickLastWeek(page);
    await expand(page, 'Driving Behavior');
    // Waits for the rows of the new period, so that loading is over before the next step starts to
    // watch requests.
    await expect(row(page, 'stoppages')).toHaveCount(2);

    await step('mask the plates', async () => {
      const requests = watchRequests(page, 'vehicle/compare/');
      await button(page, 'Comparison menu').click();
      await page.getByRole('menuitem', { name: 'Hide Vehicle Number' }).click();
      await expect(page.getByRole('menuitem', { name: 'Show Vehicle Number' })).toBeVisible();
      await expect(cards(page).first()).toContainText('*'.repeat(plate.length));
      // Looks at the markup, so the plate may not remain in an attribute either.
      expect(await cards(page).first().innerHTML()).not.toContain(plate);
      // Masking is done with what is already on the screen. Nothing is fetched for it.
      expect(requests).toEqual([]);
    });
    // With the menu open, the back key closes that and goes no further. The same is then asked of
    // the date picker, where no warning may show.
    await deliver('backKey', null);
    await expect(page.getByRole('menuitem')).toHaveCount(0);

    await step('close the date picker by the back key', async () => {
      await period(page).click();
      await expect(button(page, /^submit$/i)).toBeVisible();
      await deliver('backKey', null);
      await expect(button(page, /^submit$/i)).toBeHidden();
      await expect(warning).toBeHidden();
    });
    await step('be warned', async () => {
      await deliver('backKey', null);
      // Only makes sure that Cancel can be pressed. The press itself comes after the step.
      await button(page, 'Cancel').click({ trial: true });
    });
    await button(page, 'Cancel').click();
    await expect(warning).toBeHidden();
    await expect(cards(page)).toHaveCount(2);

    await step('leave', async () => {
      await button(page, 'Back').click();
      await button(page, 'Yes').click();
      await expect(page.getByText('Select Vehicles')).toBeVisible();
      // Going back to the selection keeps the chosen period. Leaving by another tab, as further
      // down, returns it to the last 7 days.
      await expect(period(page)).toContainText(/last week/i);
    });
    await compare(page, plate, 'Longreach');
    // The plate can be read again: masking does not outlast the comparison in which it was chosen.
    await expect(cards(page).first()).toContainText(plate);
    await button(page, 'Back').click();
    await button(page, 'Yes').click();

    await step('come back from the vehicles', async () => {
      await tab(page, 'Vehicles').click();
      await openComparison(page);
      await expect(period(page)).toContainText('Last 7 Days');
    });
  });

  test('is told which sections have failed, sees no old figures in them, and tries again', async ({
    page,
    sandbox,
    step,
  }) => {
    // These sections are the ones that fail together when the vehicle-performance request does.
    const failing = ['Summary', 'Vehicle Usage', 'Driving Behavior', 'Gear Utilization'];
    await openComparison(page);
    await compare(page, 'Haulmark 4228', 'Haulmark 4228');
    // Summary is left out because it needs no opening. The others are opened before the failure,
    // so that they have old figures to lose.
    for (const title of [...failing.slice(1), 'Route', 'Vehicle Health', 'Current State'])
      await expand(page, title);
    await expect(row(page, 'stoppages').first()).toHaveText(/\d/);

    await step('change the period', async () => {
      await sandbox.fail('vehicle-performance', { code: 500 });
      await period(page).click();
      await pickLastWeek(page);
      // Waits until nothing is loading, so that the checks below see the final state of each
      // section.
      await expect(page.getByRole('progressbar')).toHaveCount(0);
    });
    for (const title of failing) {
      await expect(section(page, title)).toContainText('Something went wrong');
      await expect(section(page, title).getByTestId(/^compared-/)).toHaveCount(0);
    }
    // One row from each section that does not depend on the failed request. Both vehicles must
    // still have a real value there and not "NA".
    for (const key of ['terrain', 'currentOdometer', 'device']) {
      await expect(row(page, key).filter({ hasNotText: /NA$/ })).toHaveCount(2);
    }
    await step('try again', async () => {
      await sandbox.recover();
      // Pressed in one section, this has to bring back all four.
      await button(section(page, 'Gear Utilization'), /try again/i).click();
      for (const title of failing)
        await expect(
          section(page, title)
            .getByTestId(/^compared-/)
            .first(),
        ).toBeVisible();
      await expect(row(page, 'fe')).toHaveText([/\d kmpl$/, /\d kmpl$/]);
    });
  });
});

test('a dealer adds, replaces and removes vehicles, upright and on the side', async ({
  page,
  signIn,
  pickAccount,
  step,
  deliver,
}) => {
  const html = page.locator('html');
  // The list keeps growing while the test runs. It is emptied further down to look at one change
  // alone.
  const requests = watchRequests(page, 'vehicle/compare/');
  await page.setViewportSize(UPRIGHT);
  await signIn('sanjay@rudvalen-pune.example');
  await pickAccount('Rudvalen Motors Pune');
  await openComparison(page);
  const plates = await compare(page, 'Haulmark 4228', 'Longreach');
  // Two vehicles do not ask for a turned screen. The attribute appears with the third and goes
  // again once two are left.
  await expect(html).not.toHaveAttribute('data-orientation');
  await expand(page, 'Route');

  await step('add a third', async () => {
    await addByMenu(page);
    plates.push(await pick(page, 'Haulmark'));
    await expect(html).toHaveAttribute('data-orientation', 'landscape');
    await expect(row(page, 'fe')).toHaveCount(3);
    await expectColumnsToFit(page);
  });
  await step('turn the phone', async () => {
    // The app asks for landscape, but the browser window does not turn by itself, so the test
    // changes its size.
    await page.setViewportSize(ON_ITS_SIDE);
    await expect(row(page, 'terrain')).toHaveCount(3);
  });
  await step('look for another second', async () => {
    await button(page, 'Replace vehicle').nth(1).click();
    await expect(page.getByTestId('found-vehicle').first()).toBeVisible();
    // None of the vehicles already compared may be offered again, the one to be replaced included.
    await expect(
      page.getByTestId('found-vehicle').filter({ hasText: new RegExp(plates.join('|')) }),
    ).toHaveCount(0);
  });
  await deliver('backKey', null);
  await expect(search(page)).toBeHidden();
  // Closing the picker by the back key leaves the vehicles and their order as they were.
  await expect(cards(page)).toContainText(plates);
  await button(page, 'Replace vehicle').nth(1).click();
  // The new plate takes the place of the old one, as the replaced vehicle keeps its column.
  plates[1] = await pick(page, 'Clearway');
  await step('add a fourth, which is the last', async () => {
    await addByMenu(page);
    plates.push(await pick(page, 'Longreach'));
    await expect(cards(page)).toContainText(plates);
    await expect(row(page, 'fe')).toHaveCount(4);
    await button(page, 'Comparison menu').click();
    await expect(page.getByRole('menuitem', { name: 'Add Vehicle' })).toBeDisabled();
  });
  await deliver('backKey', null);
  await expect(page.getByRole('menuitem')).toHaveCount(0);
  await step('read across four columns', async () => {
    await row(page, 'smartModes')
      .first()
      .evaluate((element) => element.scrollIntoView());
    // On its side the low window lets the cards scroll away. Upright, in the next step, they must
    // stay in view over the rows.
    await expect(cards(page).first()).not.toBeInViewport();
    await expectColumnsToFit(page);
  });
  await step('read them upright', async () => {
    await page.setViewportSize(UPRIGHT);
    await expect(cards(page).first()).toBeInViewport();
    await expand(page, 'Driving Behavior');
    await row(page, 'incidents')
      .first()
      .evaluate((element) => element.scrollIntoView());
    await expect(cards(page).first()).toBeInViewport();
    await expectColumnsToFit(page);
  });

  await page.setViewportSize(ON_ITS_SIDE);
  await step('remove two', async () => {
    await button(page, 'Remove vehicle').first().click();
    await button(page, 'Remove vehicle').last().click();
    // The first and the last of four are removed, so the second and third stay: slice(1, 3) takes
    // positions 1 and 2.
    await expect(cards(page)).toContainText(plates.slice(1, 3));
    await expect(html).not.toHaveAttribute('data-orientation');
    await expect(row(page, 'stoppages')).toHaveCount(2);
  });
  await step('open the periods', async () => {
    // Setting the length to 0 empties the very array that watchRequests goes on filling.
    requests.length = 0;
    await period(page).click();
    await button(page, /^submit$/i).click({ trial: true });
  });
  await pickLastWeek(page);
  // Midnight at the start of Sunday 1 March, in milliseconds and as text, because query parameters
  // are text.
  const lastSunday = String(Date.parse('2026-03-01T00:00:00+05:30'));
  // The whole list has to match: one request to each of the three endpoints, in this order, with
  // the new start. A request for a section that does not depend on the period would fail it.
  await expect
    .poll(() =>
      requests.map(({ url: { pathname, searchParams } }) => [
        pathname.split('/').at(-1),
        searchParams.get('start_time'),
      ]),
    )
    .toEqual(
      ['vehicle-performance', 'trip-data', 'driving-behavior'].map((endpoint) => [endpoint, lastSunday]),
    );
  await step('be warned in a low window', async () => {
    await button(page, 'Back').click();
    await button(page, 'Yes').click({ trial: true });
  });
  await button(page, 'Yes').click();
  await step('look behind More in a low window', async () => {
    await tab(page, 'More').click();
    // A ratio of 1 demands that the whole button is in view, even in a window 360 pixels high.
    await expect(button(page, 'Vehicle comparison')).toBeInViewport({ ratio: 1 });
  });
});

test('the construction maker compares two backhoes by their work modes', async ({
  page,
  signIn,
  pickAccount,
  step,
}) => {
  const requests = watchRequests(page, 'vehicle/compare/');
  await signIn('karan@voz.example');
  await pickAccount('Voz Machines');
  await openComparison(page);

  await step('compare', async () => {
    await compare(page, 'Sillant', 'Sillant');
    // A list of texts is matched in order but lets further buttons pass between them. The count of
    // four groups below rules out extra sections.
    await expect(page.getByRole('group').getByRole('button')).toContainText([
      'Summary',
      'Vehicle Usage',
      'Vehicle Health',
      'Current State',
    ]);
    await expect(page.getByRole('group')).toHaveCount(4);
    await expect(row(page, 'fe').first()).toHaveText(/\d L\/hr$/);
    await expect(row(page, 'fePerModes').first()).toHaveText(
      /^Fuel Efficiency \(L\/hr\) Per ModeIdle[\d.]+Transit[\d.]+Backhoe Eco/,
    );
    await expect(row(page, 'fuelConsumedPerModes').first()).toContainText('Fuel Consumed (L) Per Mode');
  });
  await step('open the usage', async () => {
    await expand(page, 'Vehicle Usage');
    await expect(row(page, 'engineHoursPerModes').first()).toHaveText(
      /^Engine Hours \(hrs\) Per Mode.*Loader[\d.]+$/,
    );
  });
  // Exactly one request may carry this flag, and it must be the one for vehicle-performance.
  const withFlag = requests.filter(({ url }) => url.searchParams.get('is_kvq') === 'true');
  expect(withFlag.map(({ url }) => url.pathname.split('/').at(-1))).toEqual(['vehicle-performance']);
});

test('a maker’s customer compares trucks straight after signing in', async ({ page, signIn }) => {
  const requests = watchRequests(page, 'vehicle/compare/');
  await signIn('sunita@krishnavalley.example');
  await openComparison(page);
  // An empty model matches every entry, so the first vehicle offered is taken each time.
  await compare(page, '', '');
  await expect(row(page, 'engineLoad')).toHaveText([/\d %$/, /\d %$/]);
  await expect(page.getByRole('group')).toHaveCount(7);
  // No account was picked here, yet the first request must already name one.
  expect(requests[0]?.url.searchParams.has('acc_id')).toBe(true);
});

// An undefined account means that the user goes on without picking one.
for (const [who, username, account] of [
  ['a service centre', 'imran@rudvalen-service.example', 'Rudvalen Service Panvel'],
  ['a fleet owner', 'meera@sahyadri.example', undefined],
] as const) {
  test(`${who} has no comparison`, async ({ page, signIn, pickAccount }) => {
    await signIn(username);
    if (account) await pickAccount(account);
    // Waits for the vehicles, so that the missing tab is not just one that has yet to load.
    await expect(page.getByTestId('vehicle-card').first()).toBeVisible();
    // As a fourth tab it would lie behind More.
    await expect(tab(page, 'Reports')).toBeVisible();
    await expect(tab(page, 'More')).toHaveCount(0);
  });
}
