import { existsSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { listFiles } from '../listFiles';
import { runExpo } from '../runExpo';
import { type Outcome, oneOutcome } from './outcome';

/** Makes the bundle that one kind of phone runs; it must come out as bytecode. */
export async function checkPhoneBundle(platform: 'android' | 'ios'): Promise<Outcome> {
  const folder = `.cache/phone-bundles/${platform}`;
  rmSync(folder, { recursive: true, force: true });
  const { output } = await runExpo(['export', '--platform', platform, '--output-dir', folder]);
  const bundles = join(folder, '_expo/static/js', platform);
  const isMade = existsSync(bundles) && listFiles(bundles).some((file) => file.endsWith('.hbc'));
  return oneOutcome(isMade ? '' : output.trim() || 'No bundle was made.');
}
