import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { inOwnFolder } from '../inOwnFolder';
import { listFiles } from '../listFiles';
import { runExpo } from '../runExpo';
import { runTool } from '../runTool';
import { findInspector } from './findInspector';
import { countReports, type Outcome, oneOutcome } from './outcome';
import type { Platform } from './startPhoneBundle/createNetworking';
import { SERVICES } from './startPhoneBundle/services';
import { startPhoneBundle } from './startPhoneBundle/startPhoneBundle';

const COMPILERS: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** Makes the bytecode that phones run. Optimising it takes half a minute and would find no other faults. */
async function compile(bundle: string): Promise<string> {
  const compiler = join('../hermes-compiler/hermesc', COMPILERS[process.platform] ?? '');
  const { succeeded, output } = await runTool(compiler, [
    '-O0',
    '-w',
    '-emit-binary',
    `-out=${bundle}.hbc`,
    bundle,
  ]);
  return succeeded ? '' : output.trim() || 'No bytecode was made.';
}

/** Crash reporting finds the source's lines by an id that the running bundle and its source map share. */
function checkSourceMap(bundle: string): string {
  const { debugId } = JSON.parse(readFileSync(`${bundle}.map`, 'utf8'));
  const isMarked = readFileSync(bundle, 'utf8').includes(`sentry-dbid-${debugId}`);
  return isMarked ? '' : "The bundle doesn't name its source map: crash reports would name no source lines.";
}

/** Makes the bundle of one kind of phone; it must start in both apps, compile to bytecode, and hold no inspector. */
export const checkPhoneBundle = (platform: Platform, workers: number): Promise<Outcome> =>
  inOwnFolder(async (folder) => {
    // Node runs no bytecode, and failures name the source's lines.
    const options = ['--no-bytecode', '--no-minify', '--source-maps', `--max-workers=${workers}`];
    const { output } = await runExpo(
      ['export', '--platform', platform, '--output-dir', folder, ...options],
      SERVICES,
    );
    const bundles = join(folder, '_expo/static/js', platform);
    const bundle = existsSync(bundles) && listFiles(bundles).find((file) => file.endsWith('.js'));
    if (!bundle) return oneOutcome(output.trim() || 'No bundle was made.');
    return countReports(
      await Promise.all([
        compile(bundle),
        startPhoneBundle(platform, 'operator', bundle),
        startPhoneBundle(platform, 'installer', bundle),
        checkSourceMap(bundle),
        findInspector(bundle),
      ]),
    );
  });
