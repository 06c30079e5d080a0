import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
} from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { listFiles } from './listFiles';
import { runExpo } from './runExpo';
import { UserError } from './UserError';

const BUILDS = '.cache/browser';
const SOURCES = [
  'index.ts',
  'app.config.js',
  'appManifest.ts',
  'nativeChanges.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'tsconfig.json',
  'assets',
  'src',
];
const KEPT_FOR = 24 * 60 * 60 * 1000;

function hashSources(): string {
  const hash = createHash('sha256');
  const files = SOURCES.flatMap(listFiles).filter((file) => !/\.test\.tsx?$/.test(file));
  for (const file of files) hash.update(`${file}\0`).update(readFileSync(file));
  return hash.digest('hex').slice(0, 16);
}

/** Builds of other states of the sources stay a day: a server may be running on them. */
function removeOldBuilds(): void {
  for (const name of readdirSync(BUILDS)) {
    const build = join(BUILDS, name);
    if (Date.now() - statSync(build).mtimeMs > KEPT_FOR) rmSync(build, { recursive: true, force: true });
  }
}

/** Gives the folder with the browser build of the present sources, made only when there is none yet. */
export async function buildForBrowser(workers = availableParallelism()): Promise<string> {
  const folder = join(BUILDS, hashSources());
  if (existsSync(folder)) {
    // Its day begins anew: a server is about to run on it.
    utimesSync(folder, new Date(), new Date());
    return folder;
  }
  mkdirSync(BUILDS, { recursive: true });
  removeOldBuilds();

  console.error('Building the app for the browser. This takes a minute the first time.');
  const unfinished = `${folder}.${process.pid}`;
  const options = [`--output-dir=${unfinished}`, `--max-workers=${workers}`];
  const { succeeded, output } = await runExpo(['export', '--platform=web', ...options]);
  if (!succeeded) {
    rmSync(unfinished, { recursive: true, force: true });
    throw new UserError(`${output}\nThe app could not be built for the browser.`);
  }
  // Another command may have finished the same build meanwhile.
  if (existsSync(folder)) rmSync(unfinished, { recursive: true, force: true });
  else renameSync(unfinished, folder);
  return folder;
}
