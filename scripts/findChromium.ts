import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';
import { UserError } from './UserError';

/** The shell without windows takes a quarter less of the processor. */
const COMMANDS = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome-stable',
  'google-chrome',
];

const isDebianRoot = () => process.getuid?.() === 0 && existsSync('/etc/debian_version');
const aptInstall = (browser: string) =>
  `apt-get update && apt-get install --yes --no-install-recommends ${browser} fonts-liberation`;

/** Each is tried where the ones before it brought no browser. */
const INSTALLERS = [
  { fits: isDebianRoot, command: aptInstall('chromium-headless-shell') },
  { fits: isDebianRoot, command: aptInstall('chromium') },
  { fits: () => true, command: 'npx playwright install chromium' },
];

function findInstalled(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const places = [
    ...folders.flatMap((folder) => COMMANDS.map((command) => join(folder, command))),
    chromium.executablePath(),
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  ];
  return places.find((place) => existsSync(place));
}

/** The browser that the tests drive: the one that `CHROMIUM_PATH` names, one that is there, or one installed now. */
export function findChromium(): string {
  const named = process.env.CHROMIUM_PATH;
  if (named && !existsSync(named)) throw new UserError(`CHROMIUM_PATH names no file: ${named}`);
  let found = named || findInstalled();
  for (const { fits, command } of INSTALLERS) {
    if (found) break;
    if (!fits()) continue;
    console.error(`Installing Chromium (${command}).`);
    spawnSync(command, {
      shell: true,
      stdio: 'ignore',
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
    found = findInstalled();
  }
  if (!found) throw new UserError('Chromium is missing: install it, or name it in CHROMIUM_PATH.');
  return found;
}
