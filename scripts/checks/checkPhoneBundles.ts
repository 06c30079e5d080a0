import { existsSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { bundlerEnvironment } from '../bundlerEnvironment';
import { listFiles } from '../listFiles';
import type { Outcome } from './outcome';
import { runTool } from './runTool';

const PLATFORMS = ['android', 'ios'];

/** Makes the bundles that the phone apps run; each must come out as bytecode. */
export async function checkPhoneBundles(): Promise<Outcome> {
  const folder = '.cache/phone-bundles';
  rmSync(folder, { recursive: true, force: true });
  const platforms = PLATFORMS.flatMap((platform) => ['--platform', platform]);
  const { output } = await runTool('expo', ['export', ...platforms, '--output-dir', folder], {
    ...bundlerEnvironment(),
    CI: '1',
  });
  const isMade = (platform: string) => {
    const bundles = join(folder, '_expo/static/js', platform);
    return existsSync(bundles) && listFiles(bundles).some((file) => file.endsWith('.hbc'));
  };
  const passed = PLATFORMS.filter(isMade).length;
  const failed = PLATFORMS.length - passed;
  return { passed, failed, report: failed ? output.trim() : '' };
}
