import { existsSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { bundlerEnvironment } from '../bundlerEnvironment';
import { listFiles } from '../listFiles';
import { type Outcome, oneOutcome } from './outcome';
import { runTool } from './runTool';

/** Makes the bundle that one kind of phone runs; it must come out as bytecode. */
export async function checkPhoneBundle(platform: 'android' | 'ios'): Promise<Outcome> {
  const folder = `.cache/phone-bundles/${platform}`;
  rmSync(folder, { recursive: true, force: true });
  const { output } = await runTool('expo', ['export', '--platform', platform, '--output-dir', folder], {
    ...bundlerEnvironment(),
    CI: '1',
  });
  const bundles = join(folder, '_expo/static/js', platform);
  const isMade = existsSync(bundles) && listFiles(bundles).some((file) => file.endsWith('.hbc'));
  return oneOutcome(isMade ? '' : output.trim() || 'No bundle was made.');
}
