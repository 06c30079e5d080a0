import type { Page } from '@playwright/test';
import { expect, test } from './harness/journey';

/** The session, the operator's notices, the region's switches and what the phone allows. */
const OF_THE_SHELL = [
  'v2/user/getbytoken',
  'assets/meta/banner1.json',
  'utils/regional/configurations',
  'v2/user/update',
];

/** The cards, their models and counts, the fleet's size for the map's button, the account's units and switches, its reminder. */
const OF_THE_FLEET = [
  'vehicle/getlist',
  'specsV2',
  'vehicle/getstatescount',
  'dashboard_apis/fetch',
  'account/listV2',
  'alertconfigV2/account',
  'account/get_badge_info',
];

/** Starts the app anew, signed in. Gives its requests, and those of them that were sent before a card was there. */
async function restart(page: Page, card: string) {
  await expect(page.getByTestId(card).first()).toBeVisible();
  await page.addInitScript((selector) => {
    const sent: { path: string; isEarly: boolean }[] = [];
    Object.assign(globalThis, { sent });
    XMLHttpRequest.prototype.open = new Proxy(XMLHttpRequest.prototype.open, {
      apply(open, request, parameters) {
        const path = new URL(parameters[1], location.href).pathname.replace(/^\/(in\/)?/, '');
        sent.push({ path, isEarly: !document.querySelector(selector) });
        return Reflect.apply(open, request, parameters);
      },
    });
  }, `[data-testid="${card}"]`);
  await page.reload();
  await expect(page.getByTestId(card).first()).toBeVisible();
  return () => page.evaluate<{ path: string; isEarly: boolean }[]>('sent');
}

const findUnshown = (sent: { path: string; isEarly: boolean }[], shown: string[]) =>
  sent.filter(({ path, isEarly }) => isEarly && !shown.some((part) => path.includes(part)));

test('the first cards wait for no request of other screens, and these are sent once', async ({
  page,
  signIn,
}) => {
  await signIn();
  const listSent = await restart(page, 'vehicle-card');
  const later = ['geofence/listV2', 'geofence/getTypes', 'group/listV2', 'uptime/get_filters'];
  // The page is asked for ahead of its list, which must put the same question to get that answer.
  for (const once of ['vehicle/getlist', ...later])
    await expect.poll(async () => (await listSent()).filter(({ path }) => path === once)).toHaveLength(1);
  expect(findUnshown(await listSent(), [...OF_THE_SHELL, ...OF_THE_FLEET])).toEqual([]);
});

test('the first accounts wait for no request of other screens', async ({ page, signIn }) => {
  await signIn('asha@marsolv.example');
  const listSent = await restart(page, 'account-card');
  expect((await listSent()).filter(({ path }) => path === 'account/listV2')).toHaveLength(1);
  expect(findUnshown(await listSent(), [...OF_THE_SHELL, 'account/listV2'])).toEqual([]);
});

test('the page names no code that only lazy screens share', async ({ request }) => {
  const html = await (await request.get('/')).text();
  const scripts = Array.from(html.matchAll(/<script src="[^"]*\/([^"/]+)-\w+\.js"/g), ([, name]) => name);
  expect(scripts).toEqual(['__expo-metro-runtime', 'index']);
});
