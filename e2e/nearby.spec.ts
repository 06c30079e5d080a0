/*
 * Looks from a vehicle's map for hubs, vehicles and workshops nearby, and checks that they come
 * nearest first and are cleared away for the next vehicle. Each test signs in, opens a vehicle and
 * picks an entry of the nearby menu; the distances are then read out of the cards' texts. The last
 * test runs in another build and ends with the addresses that the platform double was asked to
 * open.
 */
import type { Locator, Page } from '@playwright/test';
import type { MarsolvPlatform } from '../src/platform/browser/platformDouble';
import { button } from './harness/controls';
import { expect, test } from './harness/journey';
import { seeGround } from './harness/maps';

test.use({ build: { OFFERS_ROUTE_GUIDE: 'true' } });

async function openVehicle(page: Page) {
  await page
    .getByTestId('vehicle-card')
    .first()
    .click({ position: { x: 60, y: 20 } });
  await expect(page.getByTestId('live-marker')).toBeVisible();
  await expect(page.getByTestId('live-info-window')).toBeVisible();
}

async function chooseNearby(page: Page, entry: string) {
  await button(page, /^nearby$/i).click();
  await page.getByRole('menuitem', { name: entry }).click();
  // A click that the leaving menu is in the way of is tried again after a scroll, even of what no finger can scroll.
  await expect(page.getByRole('menu')).toHaveCount(0);
}

const topOf = async (card: Locator) => (await card.boundingBox())?.y;

/**
 * A text with "about 3.2 km" gives 3.2, and one without a distance gives 0.
 */
const kilometresIn = (texts: string[]) =>
  texts.map((text) => Number(/about ([\d.]+) km/i.exec(text)?.[1] ?? 0));

/**
 * Missing distances turn into zeros, and a row of zeros is in order too; the check that the last
 * is above 0 rules that out. An empty list fails there as well. A gap in the middle, as in 1.2, 0,
 * 3.4, breaks the order.
 */
function expectNearestFirst(texts: string[]) {
  const distances = kilometresIn(texts);
  expect(distances.at(-1)).toBeGreaterThan(0);
  expect(distances).toEqual(distances.toSorted((one, other) => one - other));
}

test('hubs and vehicles near a vehicle, and a geofence around it', async ({ page, signIn, step }) => {
  const hubs = page.getByTestId('geofence-card');
  const vehicles = page.getByTestId('nearby-vehicle');
  await signIn();
  await step('A vehicle', () => openVehicle(page));

  await step('The nearest hub', async () => {
    await chooseNearby(page, 'Hubs');
    await expect(hubs).toHaveCount(5);
    expectNearestFirst(await hubs.allInnerTexts());
    const [name = ''] = (await hubs.first().innerText()).split('\n');
    await expect(hubs.first()).toBeInViewport({ ratio: 1 });
    await hubs.first().click();
    await expect(page.getByTestId('current-nearby-hub')).toContainText(name);
    await expect(button(page, /^close nearby hubs$/i)).toBeInViewport();
    await seeGround(page);
  });

  await step('A range beyond the limit', async () => {
    await button(page, /^close nearby hubs$/i).click();
    await expect(hubs).toHaveCount(0);
    await chooseNearby(page, 'Vehicles');
    // Just over the limit. The next step sends exactly 50, which is still accepted.
    await page.getByLabel('Vehicles within range').fill('50.1');
    await expect(button(page, /submit/i)).toBeDisabled();
  });

  await step('The vehicles within it', async () => {
    await page.getByLabel('Vehicles within range').fill('50');
    await button(page, /submit/i).click();
    await expect(vehicles.first()).toBeInViewport();
    await seeGround(page);
    expectNearestFirst(await vehicles.allInnerTexts());
    // The map must show one marker for each card, no more and no fewer.
    await expect(page.getByTestId('vehicle-marker')).toHaveCount(await vehicles.count());
  });

  await step('One of them', async () => {
    await vehicles.first().click();
    // Choosing a vehicle moves the list down to uncover the map, so the card's top has to pass 600
    // pixels. It is polled because the move takes time.
    await expect.poll(() => topOf(vehicles.first())).toBeGreaterThan(600);
    await seeGround(page);
  });

  await step('The next visit begins without them', async () => {
    await button(page, 'Back').click();
    await openVehicle(page);
    await expect(vehicles).toHaveCount(0);
    await expect(page.getByText('Odometer').last()).toBeInViewport();
  });

  await step('A geofence begins where the vehicle is', async () => {
    await button(page, 'Add geofence').click();
    await button(page, 'Mark Geofence').click();
    await expect(button(page, /^\d+\.\d+,\d+\.\d+$/)).toBeVisible();
    await expect(page.getByTestId('drawing-map').getByTestId('searched-place')).toBeInViewport();
  });
});

test('a slow search around one vehicle shows nothing over the next', async ({
  page,
  signIn,
  sandbox,
  step,
}) => {
  await signIn();
  await openVehicle(page);
  await chooseNearby(page, 'Vehicles');
  // The delay keeps the search under way while the test leaves this vehicle and opens another.
  await sandbox.fail('max_dist=', { delay: 3000 });
  const answer = page.waitForResponse(/max_dist=/);
  await button(page, /submit/i).click();
  // Goes back to the list through the app's routes at once, without waiting for the answer.
  await page.evaluate(() => globalThis.marsolvRoutes?.openDrawerRoute('VehicleScreen'));

  await step('The next vehicle', async () => {
    await page
      .getByTestId('vehicle-card')
      .nth(2)
      .click({ position: { x: 60, y: 20 } });
    await expect(page.getByTestId('live-info-window')).toBeVisible();
    // The late answer must be in before the counts below are taken, or they would be zero merely
    // because nothing had come yet.
    await answer;
    await expect(page.getByText('Odometer').last()).toBeInViewport();
    await expect(page.getByTestId('nearby-vehicle')).toHaveCount(0);
    await expect(page.getByTestId('vehicle-marker')).toHaveCount(0);
  });
});

test.describe("in a partner's build", () => {
  test.use({ build: { THIRD_PARTY: 'ortex' } });

  test('from a vehicle to the nearest workshop', async ({ page, context, signIn, step }) => {
    const workshops = page.getByTestId('service-center');
    // Gathers the arguments of the openUrl calls in the order in which they were made.
    const opened = () =>
      page.evaluate(() =>
        (globalThis.marsolvPlatform as MarsolvPlatform).calls.flatMap(({ name, args }) =>
          name === 'openUrl' ? args : [],
        ),
      );
    // Requests to OpenStreetMap get an empty answer here, so the test doesn't depend on that
    // service.
    await context.route(/openstreetmap/, (route) => route.fulfill({ body: '' }));
    await signIn();
    await openVehicle(page);

    await step('The five nearest', async () => {
      await chooseNearby(page, 'Rudvalen Network');
      await expect(workshops).toHaveCount(5);
      expectNearestFirst(await workshops.allInnerTexts());
      for (const marker of await page.getByTestId('service-marker').all())
        await expect(marker).toBeInViewport();
      await expect(page.getByTestId('live-info-window')).toBeHidden();
      await seeGround(page);
    });

    await workshops.first().getByRole('button', { name: 'Directions' }).click();
    await workshops.first().getByRole('button', { name: /\d{5}/ }).click();
    // Exactly two addresses, in the order of the presses: a geo link with the place and a label in
    // brackets, then a phone number.
    await expect
      .poll(opened)
      .toEqual([
        expect.stringMatching(/^geo:0,0\?q=1[\d.]+,7[\d.]+\(.+\)$/),
        expect.stringMatching(/^tel:\+?\d{10,12}$/),
      ]);
  });
});
