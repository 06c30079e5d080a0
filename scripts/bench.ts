import { cpSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { type BrowserContext, chromium, type Page } from '@playwright/test';
import { startSandbox } from '../sandbox/startSandbox';
import { buildForBrowser } from './buildForBrowser';
import { findChromium } from './findChromium';
import { runExpo } from './runExpo';
import { UserError } from './UserError';

const FOLDER = '.cache/bench';
const ROUNDS = 7;
const SLOW_DOWN = 4;
/** Stands on the first screen of a signed-in person, and on the bare page. */
const FIRST_SCREEN = '[aria-label="Menu"]';

interface Start {
  milliseconds: number;
  kilobytes: number;
}

/** Puts the bare page beside the app's own, so that one server serves both. */
async function addBarePage(): Promise<void> {
  rmSync(FOLDER, { recursive: true, force: true });
  cpSync(await buildForBrowser(), FOLDER, { recursive: true });
  const bundle = `${FOLDER}/bare.js`;
  const { succeeded, output } = await runExpo([
    'export:embed',
    '--entry-file=scripts/bench/BarePage.tsx',
    '--platform=web',
    '--dev=false',
    `--bundle-output=${bundle}`,
  ]);
  if (!succeeded) throw new UserError(`${output}\nThe bare page could not be built.`);
  const page = readFileSync(`${FOLDER}/index.html`, 'utf8').replace(/<script.*<\/script>/s, '');
  writeFileSync(
    `${FOLDER}/bare.html`,
    page.replace('</body>', '<script src="/bare.js" defer></script></body>'),
  );
}

async function signIn(page: Page, { username, password }: { username: string; password: string }) {
  await page.getByPlaceholder(/mobile number or email/i).fill(username);
  await page.getByPlaceholder(/password/i).fill(password);
  await page.getByRole('button', { name: /^log ?in$/i }).click();
  await page.locator(FIRST_SCREEN).waitFor();
}

/** Records what the signed-in app asks of its back end before the first screen. */
async function recordRequests(page: Page) {
  const requests: object[] = [];
  page.on('request', (request) => {
    if (!['fetch', 'xhr'].includes(request.resourceType())) return;
    const headers = Object.entries(request.headers()).filter(([name]) =>
      /^(marsolv-|content-type)/.test(name),
    );
    requests.push({
      method: request.method(),
      url: request.url(),
      headers: Object.fromEntries(headers),
      body: request.postData() ?? undefined,
    });
  });
  await page.reload();
  await page.locator(FIRST_SCREEN).waitFor();
  return requests;
}

async function measureStart(context: BrowserContext, url: string): Promise<Start> {
  const page = await context.newPage();
  const browser = await context.newCDPSession(page);
  await browser.send('Network.setCacheDisabled', { cacheDisabled: true });
  await browser.send('Emulation.setCPUThrottlingRate', { rate: SLOW_DOWN });
  await page.goto(url, { waitUntil: 'commit' });
  const shown = await page.waitForFunction(
    (selector) => document.querySelector(selector) && performance.now(),
    FIRST_SCREEN,
  );
  const bytes = await page.evaluate(() => {
    const resources = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const scripts = resources.filter(({ initiatorType }) => initiatorType === 'script');
    return scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
  });
  const milliseconds = Number(await shown.jsonValue());
  await page.close();
  return { milliseconds, kilobytes: bytes / 1000 };
}

function median(starts: Start[], field: keyof Start): number {
  const values = starts.map((start) => start[field]).sort((one, other) => one - other);
  return Math.round(values[Math.floor(values.length / 2)] ?? Number.NaN);
}

/** Measures the app against a bare page with the same libraries, both in one run on a slowed-down processor. */
export async function main(): Promise<void> {
  const executablePath = findChromium();
  await addBarePage();
  const sandbox = await startSandbox({
    port: 0,
    seed: 1,
    vehicles: 60,
    app: { folder: FOLDER, settings: { ENVIRONMENT: 'e2e' } },
  });
  const browser = await chromium.launch({ executablePath });
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    timezoneId: 'Asia/Kolkata',
  });
  try {
    const page = await context.newPage();
    await page.goto(sandbox.url);
    const [user] = sandbox.sampleUsers;
    if (!user) throw new Error('The sandbox has no sample users.');
    await signIn(page, user);
    const requests = await recordRequests(page);
    await page.close();
    await context.addInitScript(`globalThis.recordedRequests = ${JSON.stringify(requests)}`);

    const app: Start[] = [];
    const bare: Start[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      app.push(await measureStart(context, sandbox.url));
      bare.push(await measureStart(context, `${sandbox.url}bare.html`));
    }
    const row = (field: keyof Start, budget: string) => {
      const [own, least] = [median(app, field), median(bare, field)];
      return { app: own, 'bare page': least, ratio: Number((own / least).toFixed(2)), budget };
    };
    console.table({
      'opening to first screen, ms': row('milliseconds', '1.5'),
      'code loaded before it, kB': row('kilobytes', 'as little as it needs'),
    });
  } finally {
    await browser.close();
    await sandbox.stop();
  }
}
