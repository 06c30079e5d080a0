import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { inOwnFolder } from '../inOwnFolder';
import { listFiles } from '../listFiles';
import { runExpo } from '../runExpo';
import { type Outcome, oneOutcome } from './outcome';

/** Makes the bundle that one kind of phone runs; it must come out as bytecode. */
export const checkPhoneBundle = (platform: 'android' | 'ios'): Promise<Outcome> =>
  inOwnFolder(async (folder) => {
    const { output } = await runExpo(['export', '--platform', platform, '--output-dir', folder]);
    const bundles = join(folder, '_expo/static/js', platform);
    const isMade = existsSync(bundles) && listFiles(bundles).some((file) => file.endsWith('.hbc'));
    return oneOutcome(isMade ? '' : output.trim() || 'No bundle was made.');
  });
