import type { BrowserContext, Request } from '@playwright/test';
import { againstBare, type Figure } from './figures';
import type { Bench } from './measurement';
import { median } from './percentile';
import { slowDown } from './slowDown';

/** What a measurement that compares its start names as its `barePage`. */
export const BARE_START = 'scripts/bench/bare/FirstScreen.tsx';

/** Equal starts differ by 3 % from one to the next: half as many rounds now and then miss the budget by chance. */
const ROUNDS = 15;
const CARD = '[data-testid="vehicle-card"], [data-testid="account-card"]';

interface Start {
  milliseconds: number;
  kilobytes: number;
}

function toRecord(request: Request) {
  const headers = Object.entries(request.headers()).filter(([name]) => /^(marsolv-|content-type)/.test(name));
  return {
    method: request.method(),
    url: request.url(),
    headers: Object.fromEntries(headers),
    body: request.postData() ?? undefined,
  };
}

async function recordRequests({ context, openApp }: Bench, paths: string[]) {
  const [page, ...requests] = await Promise.all([
    openApp(),
    ...paths.map((path) => context.waitForEvent('request', (request) => request.url().includes(path))),
  ]);
  await page.close();
  return requests.map(toRecord);
}

async function measureStart(context: BrowserContext, url: string): Promise<Start> {
  const page = await context.newPage();
  const session = await slowDown(page);
  await session.send('Network.setCacheDisabled', { cacheDisabled: true });
  await page.goto(url, { waitUntil: 'commit' });
  const shown = await page.waitForFunction(
    (selector) => document.querySelector(selector) && performance.now(),
    CARD,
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

/**
 * From opening the page, signed in, to the first cards. App and bare page take turns, to meet the same load. `awaited`
 * are the requests without whose answers the app can't show its cards, in their order; the bare page sends no others.
 */
export async function compareStart(bench: Bench, awaited: string[]): Promise<Figure[]> {
  const { context, sandbox, bareUrl } = bench;
  const requests = await recordRequests(bench, awaited);
  await context.addInitScript(`globalThis.awaitedRequests = ${JSON.stringify(requests)}`);

  const app: Start[] = [];
  const bare: Start[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    app.push(await measureStart(context, sandbox.url));
    bare.push(await measureStart(context, bareUrl));
  }
  const middle = (starts: Start[], field: keyof Start) => median(starts.map((start) => start[field]));
  return [
    againstBare('opening to first cards, ms', middle(app, 'milliseconds'), middle(bare, 'milliseconds'), {
      times: 1.45,
    }),
    { name: 'code loaded before it, kB', value: middle(app, 'kilobytes'), bare: middle(bare, 'kilobytes') },
  ];
}
