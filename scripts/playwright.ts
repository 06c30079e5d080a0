import { spawnSync } from 'node:child_process';
import { join } from 'node:path';

/** Runs the browser tests of a folder in plain sight; the command fails with them. */
export function playwright(
  folder: string,
  args: string[],
  variables: Record<string, string | undefined> = {},
): void {
  const { status } = spawnSync(
    join('node_modules/.bin/playwright'),
    ['test', `--config=${folder}`, ...args],
    {
      env: { ...process.env, ...variables },
      shell: process.platform === 'win32',
      stdio: 'inherit',
    },
  );
  process.exitCode = status ?? 1;
}
