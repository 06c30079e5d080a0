import type { Locator, Page } from '@playwright/test';
import type { RouteGuide } from '../src/core/navigation/routeGuide';
import { button, heading } from './harness/controls';
import { expect, test } from './harness/journey';
import { openMovingVehicle, seeGround } from './harness/maps';

const WITH_GUIDE = { OFFERS_ROUTE_GUIDE: 'true' };
test.use({ build: WITH_GUIDE });

const VEHICLE_TABS = 'VehicleTabsNavigator';

/** Between them they have every drawer route and every tab. Those who work across accounts pick one first. */
const KINDS_OF_USER: {
  kind: string;
  username: string;
  account?: string;
  timezoneId?: string;
  partner?: string;
}[] = [
  { kind: 'a fleet owner', username: 'meera@sahyadri.example' },
  { kind: 'a user with service reminders', username: 'farhan@sahyadri.example' },
  { kind: 'a branch manager', username: 'kavita@sahyadri.example' },
  { kind: 'a customer who pays online', username: 'priya@konkan.example' },
  { kind: 'an owner of electric buses', username: 'neha@deccanfreight.example' },
  { kind: 'an owner of construction machines', username: 'manoj@deccanfreight.example' },
  { kind: 'a parent customer', username: 'leela@deccanfreight.example', account: 'Deccan Freight North' },
  { kind: 'a vehicle maker', username: 'divya@rudvalen.example', account: 'Rudvalen Trucks' },
  { kind: 'a dealer', username: 'sanjay@rudvalen-pune.example', account: 'Rudvalen Motors Pune' },
  { kind: 'operator staff', username: 'asha@marsolv.example', account: 'Sahyadri Roadways' },
  { kind: 'an account manager', username: 'vikram@marsolv.example', account: 'Sahyadri Roadways' },
  { kind: 'an American fleet owner', username: 'grace@prairieline.example', timezoneId: 'America/Chicago' },
  { kind: "the first partner's customer", username: 'priya@konkan.example', partner: 'ortex' },
  { kind: "the second partner's customer", username: 'meera@sahyadri.example', partner: 'zelt' },
];

const listRoutes = (page: Page) =>
  page.evaluate(
    (): ReturnType<RouteGuide['listDrawerRoutes']> => globalThis.marsolvRoutes?.listDrawerRoutes() ?? [],
  );

/** Words or a map, below the header, and no notice of a fault in their place. */
async function seeContent(screen: Locator) {
  const content = screen.getByText(/\w/).or(screen.getByTestId(/map$/)).filter({ visible: true });
  await expect(content.first()).toBeVisible();
  await expect(screen.getByRole('alert').filter({ hasText: /retry/i })).toHaveCount(0);
}

async function visit(page: Page, name: string) {
  await test.step(name, async () => {
    await page.evaluate((route) => globalThis.marsolvRoutes?.openDrawerRoute(route), name);
    const screen = page.getByTestId(`screen-${name}`);
    // A screen that lies behind another is still in the page.
    await expect(page.locator('[aria-hidden="true"]').getByTestId(`screen-${name}`)).toHaveCount(0);
    await seeContent(screen);
  });
}

async function visitVehicle(page: Page) {
  await visit(page, 'VehicleScreen');
  const cards = page.getByTestId('vehicle-card');
  await cards.first().click({ position: { x: 60, y: 20 } });
  const vehicle = page.getByTestId(`screen-${VEHICLE_TABS}`);
  // Until the new visit has begun, the tabs of the one before are still in the page, its map among them.
  const screens = vehicle.getByTestId(/^screen-/);
  await expect(screens).toHaveCount(1);
  await seeContent(vehicle.getByTestId('screen-MapScreen'));

  // A tab mounts when it is first opened, so the one that has just come is the last in the page.
  const [, ...tabs] = await vehicle.getByRole('tablist').first().getByRole('tab').all();
  for (const [index, tab] of tabs.entries()) {
    await test.step(await tab.innerText(), async () => {
      await tab.click();
      await expect(screens).toHaveCount(index + 2);
      await seeContent(screens.last());
    });
  }
}

for (const { kind, username, account, timezoneId, partner } of KINDS_OF_USER) {
  test.describe(() => {
    if (timezoneId) test.use({ timezoneId });
    if (partner) test.use({ build: { ...WITH_GUIDE, THIRD_PARTY: partner } });

    test(`${kind} finds content on every screen, and again at the second visit`, async ({
      page,
      signIn,
      pickAccount,
      standAt,
    }) => {
      await standAt({ latitude: 18.52, longitude: 73.86 });
      await signIn(username);
      if (account) await pickAccount(account);
      await expect(page.getByTestId('vehicle-card').first()).toBeVisible();
      const routes = (await listRoutes(page)).filter(({ name }) => name !== VEHICLE_TABS);
      expect(routes.length).toBeGreaterThan(3);

      // Each is left for the next. Those above the accounts come last, since they may give the chosen one up.
      const ofAccount = routes.filter(({ scope }) => scope === 'account');
      for (const _round of [1, 2]) {
        for (const { name } of ofAccount) await visit(page, name);
        await visitVehicle(page);
      }
      const others = routes.filter((route) => !ofAccount.includes(route));
      for (const { name } of [...others, ...others]) await visit(page, name);
    });
  });
}

/** For the screens that no other screen opens. */
const open = (page: Page, name: string, params?: object) =>
  page.evaluate((route) => globalThis.marsolvRoutes?.openRoute(route.name, route.params), { name, params });

test('the screens that no other screen opens show their content', async ({ page, signIn, step }) => {
  await signIn('meera@sahyadri.example');
  await expect(page.getByTestId('vehicle-card').first()).toBeVisible();

  await step('the draft of the requests', async () => {
    await open(page, 'RequestListScreen');
    await expect(page.getByText('Resolved', { exact: true })).toHaveCount(7);
  });
  await step("the page of the gateway's button", async () => {
    await open(page, 'PaymentWebViewScreen');
    await expect(page.frameLocator('iframe[title="Page"]').locator('form')).toBeAttached();
  });
  await step('a reminder as a page', async () => {
    await open(page, 'SubscriptionsScreen', [{ severity: 2, message: 'Three subscriptions have expired.' }]);
    await expect(page.getByTestId('reminder-card')).toContainText('Three subscriptions have expired');
  });
});

test("a vehicle's replay has a page of its own too", async ({ page, signIn, step }) => {
  const replay = page.getByTestId('screen-MapHistoryScreen');
  const timeSlider = replay.getByRole('slider', { name: 'Replay time' });
  await signIn('meera@sahyadri.example');
  await openMovingVehicle(page);
  await button(page, /History$/).click();
  await expect(page.getByTestId('fetchCompletedView')).toBeAttached();

  await step('the road, the vehicle and its incidents', async () => {
    await open(page, 'MapHistoryScreen');
    await expect(heading(page, 'Route Replay')).toBeVisible();
    await expect(replay.getByTestId('map-history-vehicle-marker')).toBeVisible();
    await seeGround(page);
  });
  await step('it plays', async () => {
    await button(replay, 'Play').click();
    await expect(timeSlider).not.toHaveAttribute('aria-valuenow', '0');
  });
});
