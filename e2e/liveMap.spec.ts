/*
 * Drives the live map of one vehicle and the map of the whole fleet against a sandboxed backend.
 * Tests sign in first and then open a vehicle or the map view, because the helpers act on whatever
 * the page already shows. Movement is read from the marker's place on the ground, following from
 * the distance between marker and info window, and live subscriptions from the websocket's frames.
 * The sandbox moves its clock, fails requests or cuts the feed to bring about what the app has to
 * cope with.
 */
import type { Page } from '@playwright/test';
import type { MarsolvPlatform } from '../src/platform/browser/platformDouble';
import { button } from './harness/controls';
import { expect, test } from './harness/journey';
import { openMovingVehicle, pressMapView, seeGround } from './harness/maps';

const DEALER = 'sanjay@rudvalen-pune.example';
const MAKER = 'divya@rudvalen.example';

/** The live topics that the app holds, read off what it sends to the broker. */
function watchTopics(page: Page) {
  // The listeners change this one set in place, so a caller keeps the reference and reads its size
  // later. Sockets opened before the call go unseen.
  const topics = new Set<string>();
  page.on('websocket', (socket) => {
    // With latin1 each byte becomes one character, so `.{5}` skips exactly five bytes, and the s
    // flag lets it pass a byte that equals a newline. One frame may carry several packets, hence
    // matchAll.
    socket.on('framesent', ({ payload }) => {
      // A packet begins with its kind and length, an id and the topic's length.
      const packets = Buffer.from(payload)
        .toString('latin1')
        .matchAll(/([\x82\xa2]).{5}(live\/\w+\/vehicle_loc_data)/gs);
      // Kind \x82 adds the topic and \xa2 drops it. A topic subscribed to twice still counts once.
      for (const [, kind, topic = ''] of packets) topics[kind === '\x82' ? 'add' : 'delete'](topic);
    });
    // A closed socket takes its subscriptions with it, without any unsubscribe packet to read.
    socket.on('close', () => topics.clear());
  });
  return topics;
}

/** Where the marker stands on the map's ground, which moves with the map. */
const placeOnGround = (page: Page) =>
  page.getByTestId('live-marker').evaluate(({ style }) => style.translate);

/** Pixels from the marker to the tip of the info window. */
async function distanceFromWindow(page: Page) {
  const marker = await page.getByTestId('live-marker').boundingBox();
  const window = await page.getByTestId('live-info-window').boundingBox();
  // An element without a box counts as infinitely far, so a poll for "less than 45" goes on
  // waiting.
  if (!marker || !window) return Number.POSITIVE_INFINITY;
  // Measured from the marker's centre to the middle of the window's bottom edge. A 40 by 40 marker
  // at (100, 200) has its centre at (120, 220); a 120 by 110 window at (60, 100) has its tip at
  // (120, 210), which gives 10.
  return Math.hypot(
    marker.x + marker.width / 2 - (window.x + window.width / 2),
    marker.y + marker.height / 2 - (window.y + window.height),
  );
}

async function dragMap(page: Page) {
  await page.mouse.move(120, 520);
  await page.mouse.down();
  // The way is covered in eight moves, so that the map gets a gradual drag and not a single jump.
  await page.mouse.move(240, 400, { steps: 8 });
  await page.mouse.up();
}

/** Each move of the fleet map closes the card again, so it may take several presses. */
const openDealerCard = (page: Page) =>
  expect(async () => {
    await page
      .getByTestId('fleet-map')
      .getByRole('img', { name: 'Dealer' })
      .click({ position: { x: 18, y: 12 } });
    // The short timeout leaves time for another press: without it, one card that closed early
    // could use up the whole wait.
    await expect(page.getByTestId('dealer-card').filter({ visible: true }).last()).toContainText('+91', {
      timeout: 2000,
    });
  }).toPass();

test('a vehicle is followed live, through a drag and a lost broker, until it is left', async ({
  page,
  sandbox,
  signIn,
  step,
  passTime,
  expectErrors,
}) => {
  expectErrors(/WebSocket/);
  // This comes before the sign-in so that the app's first socket is heard too.
  const topics = watchTopics(page);
  // Notes the place, moves the sandbox's clock on by 20 seconds and polls until the place differs.
  // As the place is relative to the ground, a pan of the map doesn't pass for movement.
  const seeItMove = async () => {
    const before = await placeOnGround(page);
    await sandbox.moveClock(20_000);
    await expect.poll(() => placeOnGround(page)).not.toBe(before);
  };
  await signIn();

  await step('It moves, and the map with it', async () => {
    await openMovingVehicle(page);
    await seeGround(page);
    await seeItMove();
    await expect(page.getByTestId('live-info-window')).toContainText(/\d+ km\/h/);
    await expect.poll(() => distanceFromWindow(page)).toBeLessThan(45);
    expect(topics.size).toBe(1);
  });

  await step('A drag ends the following', async () => {
    await dragMap(page);
    await expect(page.getByTestId('live-info-window')).toBeHidden();
    // The vehicle still moves on the ground after the drag; what has ended is the map's keeping up
    // with it.
    await seeItMove();
    await expect(button(page, 'RECENTER')).toBeVisible();
  });

  await step('Back to the vehicle, from above', async () => {
    await button(page, 'RECENTER').click();
    await expect.poll(() => distanceFromWindow(page)).toBeLessThan(45);
    await button(page, 'Map layers').click();
    // The wait begins before the press, since the first tile may come before the press is over.
    const tile = page.waitForResponse(/ground\/hybrid\//);
    await page.getByRole('radio', { name: 'Satellite' }).click();
    expect((await tile).ok()).toBe(true);
    await seeGround(page);
  });
  await button(page, 'Close map layers').click();

  await step('As near as it goes', async () => {
    await page.mouse.move(120, 520);
    for (let turn = 0; turn < 3; turn += 1) {
      await page.mouse.wheel(0, -1000);
      await seeGround(page);
    }
  });

  await step('The broker goes and comes back', async () => {
    await sandbox.cutFeed();
    // The set empties through the socket's close event, so 0 here and 1 further down prove a new
    // subscription and not one that was kept.
    await expect.poll(() => topics.size).toBe(0);
    await sandbox.cutFeed(false);
    await passTime(5000);
    await expect.poll(() => topics.size).toBe(1);
    await seeItMove();
  });

  await button(page, 'Back').click();
  // Leaving the screen has to end the subscription, while the socket itself may stay open.
  await expect.poll(() => topics.size).toBe(0);
});

test("where the phone is shows on the vehicle's map, and then on the fleet's too", async ({
  page,
  signIn,
  standAt,
  step,
}) => {
  await standAt({ latitude: 18.52, longitude: 73.86 });
  await signIn();
  await openMovingVehicle(page);
  await expect(page.getByTestId('vehicle-map').getByTestId('own-place')).toBeAttached();
  await button(page, 'Back').click();
  await pressMapView(page);
  await step('In Pune', () => expect(page.getByTestId('fleet-map').getByTestId('own-place')).toBeVisible());
});

test('on a small phone the date stays whole and no button covers another', async ({ page, signIn, step }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await signIn();
  await openMovingVehicle(page);
  const lastUpdate = page.getByTestId('live-info-window').getByText(/^Last updated on/);
  // The pattern bars the ordinary space alone. A date held together by no-break spaces passes,
  // while one with a plain space, where the line could break, fails.
  expect(await lastUpdate.textContent()).toMatch(/^Last updated on [^ ]+$/);

  await step('The menu is open', async () => {
    await button(page, 'Map options').click();
    for (const name of ['Geofences', 'My location', 'Share live location', 'Show me and the vehicle']) {
      // A trial click checks that the button can be reached but doesn't press it, so the menu
      // stays open for the next name.
      await button(page, name).click({ trial: true, timeout: 5000 });
    }
  });
});

test('a live position is shared as a link that works until it expires', async ({
  page,
  sandbox,
  signIn,
  step,
}) => {
  await signIn();
  await openMovingVehicle(page);
  const plate = await page.getByTestId('live-marker').getAttribute('aria-label');
  const link = page.getByRole('dialog').getByRole('link');

  await step('The vehicle is chosen in advance', async () => {
    await button(page, 'Map options').click();
    await button(page, 'Share live location').click();
    await expect(page.getByRole('checkbox', { checked: true })).toHaveAccessibleName(plate ?? '');
    const hours = page.getByLabel('Link expires in');
    await hours.fill('2');
    // The dot is typed as a key and must leave "2" as it was: the field takes whole hours.
    await hours.pressSequentially('.');
    await expect(hours).toHaveValue('2');
  });

  await step('A refusal is told', async () => {
    // The failure is used up by one call, so the same button succeeds in the next step.
    await sandbox.fail('live_tracking_url', { code: 500, times: 1 });
    await button(page, 'GET LINKS').click();
    await expect(page.getByRole('dialog').getByRole('alert')).toHaveText('Something went wrong');
  });

  await step('Its link', async () => {
    await button(page, 'GET LINKS').click();
    await expect(link).toHaveCount(1);
  });
  // Fetches the link without leaving the app's page. It runs once while the link is valid and once
  // after it has expired.
  const visit = async () => (await page.request.get(await link.innerText())).text();
  expect(await visit()).toContain('km/h');

  await sandbox.fail('live_tracking_url', { code: 500, times: 1 });
  await button(page, 'EXPORT LINK').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await button(page, 'EXPORT LINK').click();
  const sharedFiles = () =>
    page.evaluate(() =>
      (globalThis.marsolvPlatform as MarsolvPlatform).calls.filter(({ name }) => name === 'share'),
    );
  // The arrays must be equally long, so this also proves that the refused export shared nothing.
  await expect.poll(sharedFiles).toMatchObject([{ args: [{ file: { name: 'Live tracking links.xlsx' } }] }]);

  // Two hours in milliseconds, which matches the "2" filled in as the link's life.
  await sandbox.moveClock(2 * 3600_000);
  expect(await visit()).toContain('expired');
});

test('the fleet stands in clusters that open, and outlasts a failed refresh', async ({
  page,
  sandbox,
  signIn,
  step,
  passTime,
}) => {
  const clusters = page.getByTestId('cluster');
  const counts = async () => (await clusters.allInnerTexts()).map(Number);
  // Adds the vehicles inside clusters to the markers that stand alone: clusters of 5 and 3 with 2
  // single markers make 10.
  const countAll = async () =>
    (await counts()).reduce((sum, count) => sum + count, await page.getByTestId('vehicle-marker').count());
  await signIn();

  await step('The whole fleet', async () => {
    const answer = page.waitForResponse(/vehicle\/getlist.*psize=100/);
    await pressMapView(page);
    const { v }: { v: { last_state?: { loc?: { lat: number } } }[] } = await (await answer).json();
    // A vehicle without a last state, a location or a latitude has no place on the map, so it is
    // left out of the expected number.
    await expect.poll(countAll).toBe(v.filter(({ last_state }) => last_state?.loc?.lat).length);
    await seeGround(page);
  });

  await step('Into the largest cluster', async () => {
    const largest = Math.max(...(await counts()));
    await page
      .getByRole('img', { name: `${largest} vehicles` })
      .first()
      .click();
    // Should no cluster be left, Math.max of nothing is -Infinity, and the check passes as well.
    await expect.poll(async () => Math.max(...(await counts()))).toBeLessThan(largest);
    await seeGround(page);
  });

  await sandbox.fail('vehicle/getlist', { code: 500 });
  const failed = page.waitForResponse(/vehicle\/getlist/);
  // A minute passes without any press, so the failed request is the app's own refresh.
  await passTime(60_000);
  await failed;
  await expect(button(page, 'Refresh')).toBeVisible();
  expect(await countAll()).toBeGreaterThan(0);
});

test('a dealer looks over its territory and picks a vehicle there', async ({
  page,
  signIn,
  pickAccount,
  step,
}) => {
  await signIn(DEALER);
  await pickAccount('Rudvalen Motors Pune');
  await pressMapView(page);

  await step('The service area and its card', async () => {
    await expect(page.getByTestId('cluster').first()).toBeVisible();
    const answer = page.waitForResponse(/getlist.*get_otv_vehicles=true/);
    await page.getByRole('tab', { name: 'Other Territory Vehicles' }).click();
    await answer;
    await openDealerCard(page);
  });

  await step('A vehicle, shown with the service area', async () => {
    await button(page, 'Search Vehicle').click();
    const rows = page.getByRole('dialog').getByRole('button', { name: /^[A-Z]{2}\d/, disabled: false });
    const plate = await rows.last().innerText();
    await page.getByRole('dialog').getByRole('textbox').fill(plate.toLowerCase());
    // The search has to narrow the rows to one before the click, which refuses several matches.
    // The lower-case entry shows that case doesn't matter.
    await expect(rows).toHaveCount(1);
    await rows.click();
    await expect(page.getByTestId('live-marker')).toHaveAccessibleName(plate);
    await expect(page.getByTestId('live-info-window')).toBeHidden();
  });

  await step('A press on it tells more', async () => {
    await page.getByTestId('live-marker').click();
    await expect.poll(() => distanceFromWindow(page)).toBeLessThan(45);
  });
});

test("the dealer's pin on the fleet map doesn't stop a vehicle's map from following", async ({
  page,
  signIn,
  pickAccount,
}) => {
  const openFirstVehicle = async () => {
    await page
      .getByTestId('vehicle-card')
      .first()
      .click({ position: { x: 60, y: 20 } });
    // The window is hidden once following ends, as after a drag, so seeing it shows that the map
    // follows.
    await expect(page.getByTestId('live-info-window')).toBeVisible();
  };
  await signIn(DEALER);
  await pickAccount('Rudvalen Motors Pune');
  await openFirstVehicle();
  await button(page, 'Back').click();
  await pressMapView(page);
  await openDealerCard(page);
  await button(page, 'Back').click();
  await openFirstVehicle();
});

test('a maker finds a dealer by its zone', async ({ page, signIn, pickAccount, step }) => {
  await signIn(MAKER);
  await pickAccount('Rudvalen Trucks');
  await pressMapView(page);
  const dealers = page.getByRole('dialog').getByRole('button', { name: /\|/ });

  await step('The dealers of one zone', async () => {
    // A second dealer in view proves that there was something for the search to leave out.
    await expect(dealers.nth(1)).toBeVisible();
    await page.getByPlaceholder('Search Dealer for map view').fill('north');
    await expect(dealers).toHaveText([/North \|/]);
  });

  await step("That dealer's fleet", async () => {
    const [name = ''] = (await dealers.innerText()).split('\n');
    await dealers.click();
    await expect(button(page, 'Choose dealer')).toContainText(name);
    await expect(page.getByRole('img', { name: 'Dealer' })).toBeVisible();
  });
});
