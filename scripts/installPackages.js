const { spawnSync } = require('node:child_process');
const { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } = require('node:fs');

const LOCK = '.cache/install.lock';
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

function isRunning(pid) {
  try {
    process.kill(pid, 0);
    return true;
  } catch (error) {
    return error.code === 'EPERM';
  }
}

/** False while another process holds the lock; the lock of a process that died is taken away. */
function takeLock() {
  try {
    writeFileSync(LOCK, String(process.pid), { flag: 'wx' });
    return true;
  } catch (error) {
    if (error.code !== 'EEXIST') throw error;
    const holder = existsSync(LOCK) ? Number(readFileSync(LOCK, 'utf8')) : 0;
    if (holder && !isRunning(holder)) rmSync(LOCK, { force: true });
    return false;
  }
}

function waitForLock() {
  for (let tries = 0; !takeLock(); tries++) {
    if (tries === 0) console.error('Waiting for another command that installs packages.');
    Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 300);
  }
}

/**
 * Installs what package-lock.json names unless it is there. `npm ci` empties the folder first, so it runs only where
 * no install has ever been finished: otherwise other commands may be running on the packages that are there.
 */
function installPackages() {
  if (isInstalled()) return;
  mkdirSync('.cache', { recursive: true });
  waitForLock();
  try {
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
  } finally {
    rmSync(LOCK, { force: true });
  }
}

module.exports = { installPackages };
