import { readFileSync } from 'node:fs';
import { listFiles } from '../listFiles';
import { findCompilerSkips } from './findCompilerSkips';
import { type Outcome, oneOutcome } from './outcome';

const HEADING =
  'The React Compiler skips the components and hooks around these lines, so they remember nothing:';

/** The app has no hand-written memos to fall back on, and the bundler says nothing when the compiler gives up. */
export async function checkCompiler(folders = ['src']): Promise<Outcome> {
  const files = folders.flatMap(listFiles).filter((file) => /^src\/.*(?<!\.test|\.d)\.tsx?$/.test(file));
  const skips: string[] = [];
  for (const file of files) {
    try {
      skips.push(...findCompilerSkips(file, readFileSync(file, 'utf8')));
    } catch (error) {
      skips.push(String(error));
    }
    // The other checks' output comes in meanwhile.
    await new Promise(setImmediate);
  }
  return oneOutcome(skips.length > 0 ? [HEADING, ...skips].join('\n') : '');
}
