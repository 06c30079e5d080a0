import { resolve } from 'node:path';
import type { Page } from '@playwright/test';
import { expect, test } from '../harness/journey';
import { Lookout } from './Lookout';
import type { View } from './look';
import { planWalks, type Walk } from './planWalks';
import { Wanderer } from './Wanderer';

// Goes the ways that no journey's author thought of. A seed repeats its choices as long as the screens offer the same;
// live data may part two runs of it.

const PUNE = { latitude: 18.52, longitude: 73.85 };
const PHOTO = resolve(__dirname, '../../assets/app-icon.png');
/** So many steps are printed with a fault; the whole trail is attached to the walk. */
const STEPS_TOLD = 12;

/** Links, other apps and foreign hosts would end the walk. The sandbox's maps come from another name of its own host. */
async function keepInsideApp(page: Page, origin: string): Promise<void> {
  page.on('popup', (popup) => popup.close());
  // The chooser's input may be gone by then.
  page.on('filechooser', (chooser) => chooser.setFiles(PHOTO).catch(() => {}));
  await page.context().route(
    ({ protocol, port }) => protocol.startsWith('http') && port !== new URL(origin).port,
    (route) => route.fulfill({ body: '' }),
  );
  await page.addInitScript(`navigation.onnavigate = (event) => {
    if (!event.destination.url.includes(location.host)) event.preventDefault();
  }`);
}

function declare({ settings, username, timeZone, seed, steps, ways }: Walk, title: string): void {
  test.use({ build: settings, timezoneId: timeZone, unasked: { reminders: true, pushes: true } });

  test('finds nothing broken', async ({ page, sandbox, signIn, standAt, expectErrors }, testInfo) => {
    test.setTimeout(120_000 + steps * 4_000);
    // Reported below, each with the steps that led to it.
    expectErrors(/^/);
    await keepInsideApp(page, sandbox.url);
    await standAt(PUNE);
    const enter = async () => {
      // Sessions on other devices may bar the login.
      await sandbox.endSessions(username);
      await signIn(username);
    };
    const lookout = new Lookout(page, sandbox);
    const wanderer = new Wanderer(page, `${seed} ${username}`, enter, () => lookout.settle());
    const { trail } = wanderer;
    const reached = new Set<string>();

    async function inspect(view: View): Promise<View> {
      if (view.screen) reached.add(view.screen);
      const faults = await lookout.findNewFaults(view);
      if (faults.length > 0) {
        const path = testInfo.outputPath(`step ${trail.length} ${view.screen}.png`);
        await page.screenshot({ path });
        console.log([`\n✘ ${title}`, ...faults, ...trail.slice(-STEPS_TOLD), path].join('\n    '));
      }
      return view;
    }

    await enter();
    let view = await inspect(await lookout.settle());
    const legs = Math.max(ways.length, 1);
    for (let leg = 0; leg < legs; leg++) {
      wanderer.setOut(ways[leg] ?? []);
      const end = (steps * (leg + 1)) / legs;
      while (trail.length < end) view = await inspect(await wanderer.stepFrom(view));
      const [missing] = wanderer.wayLeft;
      if (missing) console.log(`\n${title}: "${missing}" was never offered`);
    }

    await testInfo.attach('steps', { body: trail.join('\n') });
    console.log(`\n${title}: ${steps} steps, ${reached.size} screens: ${[...reached].sort().join(', ')}`);
    expect([...lookout.findings.values()].join('\n'), 'what the walk found').toBe('');
  });
}

const {
  WANDER_USER: user,
  WANDER_BUILD: build,
  WANDER_SEED: seed,
  WANDER_STEPS: steps,
  WANDER_VIA: via,
} = process.env;

for (const walk of planWalks({ user, build, seed, steps, via })) {
  const title = `${walk.username} in the ${walk.build} build with seed ${walk.seed}`;
  test.describe(title, () => declare(walk, title));
}
