import { test as base, expect, type Page, type TestInfo } from '@playwright/test';
import { SandboxControl } from '../../sandbox/SandboxControl';
import { type SandboxOptions, startSandbox } from '../../sandbox/startSandbox';
import type { Deliveries, MarsolvPlatform } from '../../src/platform/browser/platformDouble';

interface JourneyOptions {
  /** Settings of the build under test: `test.use({ build: { THIRD_PARTY: 'ortex' } })`. */
  build: Record<string, string>;
  /** Vehicles of the sample fleet. */
  vehicles: number;
  /** When the journey begins, for the app and its back end. */
  startsAt: string;
  /** What the back end does unasked, all off unless named: `test.use({ unasked: { reminders: true } })`. */
  unasked: SandboxOptions['unasked'];
  /** A roomy window gets the app in its frame, as under `npm start`. */
  hasDesk: boolean;
}

interface Journey {
  /** The journey's own back end: `page` opens the app that it serves. */
  sandbox: SandboxControl;
  /**
   * Opens the app and signs a sample user in by password; the Indian fleet owner unless another user name is given.
   * The app picks the region by the time zone: `test.use({ timezoneId: 'America/Chicago' })`.
   */
  signIn: (username?: string) => Promise<void>;
  /** Opens an account from the account list, on which those who work across several accounts land. */
  pickAccount: (name: string) => Promise<void>;
  /** Lets the app know where the phone is. */
  standAt: (place: { latitude: number; longitude: number }) => Promise<void>;
  /** Does one step of the journey and keeps a picture of the screen that it ends on, in `.cache/journeys`. */
  step: (title: string, action: () => Promise<unknown>) => Promise<void>;
  /** Lets time pass at once for the app and its back end; timers that fall due run. */
  passTime: (milliseconds: number) => Promise<void>;
  /** Hands the running app what a phone would, such as a link that somebody opened: `deliver('url', link)`. */
  deliver: <Kind extends keyof Deliveries>(kind: Kind, value: Deliveries[Kind]) => Promise<void>;
  /** Accepts console errors that this journey provokes; any other fails it. */
  expectErrors: (pattern: RegExp) => void;
}

/** Notes the screens that the app has reported since its last start: `npm test` wants each opened by some journey. */
async function noteScreens(page: Page, { annotations }: TestInfo): Promise<void> {
  const readScreens = () =>
    ((globalThis.marsolvPlatform as MarsolvPlatform | undefined)?.calls ?? [])
      .filter(({ args }) => args[0] === 'AppV2: Page Change')
      .map(({ args }) => String(Reflect.get(Object(args[1]), 'screen')));
  // The page may be closed by now.
  for (const name of new Set(await page.evaluate(readScreens).catch(() => [])))
    if (!annotations.some(({ description }) => description === name))
      annotations.push({ type: 'screen', description: name });
}

export const test = base.extend<JourneyOptions & Journey & { expectedErrors: RegExp[] }>({
  build: [{}, { option: true }],
  vehicles: [60, { option: true }],
  startsAt: ['2026-03-11T10:00:00+05:30', { option: true }],
  unasked: [{}, { option: true }],
  hasDesk: [false, { option: true }],

  sandbox: async ({ build, vehicles, startsAt, unasked, hasDesk }, use) => {
    const folder = process.env.BROWSER_BUILD ?? '';
    const sandbox = await startSandbox({
      port: 0,
      seed: 1,
      vehicles,
      startsAt: Date.parse(startsAt),
      unasked,
      app: { folder, hasDesk, settings: { SHOWS_CATALOGUE: 'true', ...build } },
    });
    const control = new SandboxControl(sandbox);
    await use(control);
    const refusals = await control.listRefusals();
    await sandbox.stop();
    expect(refusals.join('\n'), 'requests that no correct client sends').toBe('');
  },

  baseURL: async ({ sandbox }, use) => use(sandbox.url),

  // biome-ignore lint/correctness/noEmptyPattern: the runner reads the needed fixtures off this pattern
  expectedErrors: async ({}, use) => use([]),
  expectErrors: async ({ expectedErrors }, use) => use((pattern) => void expectedErrors.push(pattern)),

  page: async ({ page, startsAt, expectedErrors }, use, testInfo) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.stack || error.message));
    page.on('console', (message) => {
      if (message.type() === 'error') errors.push(`${message.text()} (${message.location().url})`);
    });
    await page.clock.install({ time: startsAt });
    await use(page);
    await noteScreens(page, testInfo);
    const unexpected = errors.filter((error) => !expectedErrors.some((pattern) => pattern.test(error)));
    expect(unexpected.join('\n'), 'errors in the page').toBe('');
  },

  signIn: async ({ page, sandbox }, use) => {
    await use(async (username = sandbox.sampleUsers[0]?.username) => {
      const user = sandbox.sampleUsers.find((candidate) => candidate.username === username);
      if (!user) throw new Error(`The sandbox has no user ${username}`);
      await page.goto('/');
      await page.getByPlaceholder(/mobile number or email/i).fill(user.username);
      const password = page.getByPlaceholder(/password/i);
      await password.fill(user.password);
      await page.getByRole('button', { name: /^(log|sign) ?in$/i }).click();
      await expect(password).toBeHidden();
    });
  },

  pickAccount: async ({ page }, use) => {
    await use(async (name) => {
      const card = page.getByTestId('account-card').getByText(name, { exact: true });
      const search = page.getByPlaceholder('Search accounts...');
      await expect(page.getByTestId('account-card').first()).toBeVisible();
      if (!(await card.isVisible())) await search.fill(name);
      await card.click();
      await expect(page.getByRole('heading', { name })).toBeVisible();
    });
  },

  standAt: async ({ context }, use) => {
    await use(async (place) => {
      await context.grantPermissions(['geolocation']);
      await context.setGeolocation(place);
    });
  },

  step: async ({ page }, use, testInfo) => {
    let count = 0;
    await use(async (title, action) => {
      await test.step(title, action);
      await noteScreens(page, testInfo);
      count += 1;
      await page.screenshot({ path: testInfo.outputPath(`${count} ${title}.png`) });
    });
  },

  passTime: async ({ page, sandbox }, use) => {
    await use(async (milliseconds) => {
      await sandbox.moveClock(milliseconds);
      await page.clock.fastForward(milliseconds);
    });
  },

  deliver: async ({ page }, use) => {
    await use((kind, value) =>
      page.evaluate<void, unknown>(
        (delivery) => {
          (globalThis.marsolvPlatform as MarsolvPlatform).deliver(
            ...(delivery as Parameters<MarsolvPlatform['deliver']>),
          );
        },
        [kind, value],
      ),
    );
  },
});

export { expect };
