const { spawnSync } = require('node:child_process');
const { createHash } = require('node:crypto');
const { existsSync, readFileSync } = require('node:fs');
const { withLock } = require('./withLock.js');

/** npm's own record of what it installed; it writes it last. */
const RECORD = 'node_modules/.package-lock.json';

const COMMANDS = {
  ci: { note: 'Installing packages. This takes some minutes the first time.', run: 'npm ci' },
  install: { note: 'Installing changed packages.', run: 'npm install --no-save' },
};
const OPTIONS = '--include=dev --no-audit --no-fund --loglevel=error';
const OFFLINE = /ENOTFOUND|EAI_AGAIN|ENETUNREACH|ECONNREFUSED|ETIMEDOUT/;

const userError = (message) => Object.assign(new Error(message), { name: 'UserError' });

function readPackages(file) {
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : undefined;
}

/** Compares the lock file with npm's record, where packages for other systems are missing. */
function isInstalled() {
  const installed = readPackages(RECORD);
  if (!installed) return false;
  const { '': _project, ...wanted } = readPackages('package-lock.json');
  return Object.entries(wanted).every(([path, { version, optional, devOptional }]) =>
    installed[path] ? installed[path].version === version : optional || devOptional,
  );
}

/**
 * Installs what package-lock.json names unless it is there. `npm ci` empties the folder first, so it runs only where
 * no install has ever been finished: otherwise other commands may be running on the packages that are there.
 */
function install() {
  // The command that this one waited for may have done it.
  if (isInstalled()) return;
  const { note, run } = existsSync(RECORD) ? COMMANDS.install : COMMANDS.ci;
  console.error(note);
  const { status, stderr } = spawnSync(`${run} ${OPTIONS}`, {
    shell: true,
    stdio: ['ignore', 'ignore', 'pipe'],
    encoding: 'utf8',
  });
  if (status === 0) return;
  if (OFFLINE.test(stderr)) throw userError('The packages could not be downloaded. Are you online?');
  throw userError(`${stderr}"${run}" failed.`);
}

async function installPackages() {
  if (isInstalled()) return;
  const project = createHash('sha256').update(process.cwd()).digest('hex').slice(0, 12);
  await withLock(`install-${project}`, 'Waiting for another command that installs packages.', install);
}

module.exports = { installPackages };
