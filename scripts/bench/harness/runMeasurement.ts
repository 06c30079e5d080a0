import { cpSync } from 'node:fs';
import type { Browser, BrowserContext, Page } from '@playwright/test';
import { SandboxControl } from '../../../sandbox/SandboxControl';
import { type Sandbox, startSandbox } from '../../../sandbox/startSandbox';
import { inOwnFolder } from '../../inOwnFolder';
import { addBarePage, BARE_PAGE } from './addBarePage';
import type { Figure } from './figures';
import type { Measurement } from './measurement';

const PHONE = {
  viewport: { width: 390, height: 844 },
  isMobile: true,
  hasTouch: true,
  locale: 'en-IN',
  timezoneId: 'Asia/Kolkata',
};
const PATIENCE = 90_000;

const waitForFirstScreen = (page: Page) =>
  page
    .getByTestId(/^(vehicle|account)-card$/)
    .first()
    .waitFor();

/** The session stays in the browser's storage, for every page that is opened afterwards. */
async function signIn(
  context: BrowserContext,
  { url, sampleUsers }: Sandbox,
  username?: string,
): Promise<void> {
  const user = sampleUsers.find((candidate) => !username || candidate.username === username);
  if (!user) throw new Error(`The sandbox has no user ${username}.`);
  const page = await context.newPage();
  await page.goto(url);
  await page.getByPlaceholder(/mobile number or email/i).fill(user.username);
  await page.getByPlaceholder(/password/i).fill(user.password);
  await page.getByRole('button', { name: /^(log|sign) ?in$/i }).click();
  await waitForFirstScreen(page);
  await page.close();
}

/** Sets up the bench for one measurement, and clears it away afterwards. */
export const runMeasurement = (
  measurement: Measurement,
  browser: Browser,
  build: string,
): Promise<Figure[]> =>
  inOwnFolder(async (folder) => {
    const { vehicles, username, settings = {}, unasked, barePage } = measurement;
    cpSync(build, folder, { recursive: true });
    if (barePage) await addBarePage(barePage, folder);
    const app = { folder, settings };
    const sandbox = await startSandbox({ port: 0, seed: 1, vehicles, unasked, app });
    const context = await browser.newContext(PHONE);
    try {
      context.setDefaultTimeout(PATIENCE);
      // Our TypeScript loader wraps named functions in this helper, those handed to `page.evaluate` too.
      await context.addInitScript('globalThis.__name = (value) => value');
      await signIn(context, sandbox, username);
      return await measurement.measure({
        sandbox: new SandboxControl(sandbox),
        context,
        bareUrl: sandbox.url + BARE_PAGE,
        async openApp() {
          const page = await context.newPage();
          await page.goto(sandbox.url);
          await waitForFirstScreen(page);
          return page;
        },
      });
    } finally {
      await context.close();
      await sandbox.stop();
    }
  });
