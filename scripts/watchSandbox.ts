import { watch } from 'node:fs';
import { join, resolve } from 'node:path';

/** Names the first module that changes after the sandbox has loaded it: the running sandbox goes on without the change. */
export function watchSandbox(onChange: (file: string) => void): void {
  const watcher = watch('sandbox', { recursive: true }, (_event, name) => {
    if (!name || !(resolve('sandbox', name) in require.cache)) return;
    watcher.close();
    onChange(join('sandbox', name));
  });
  // The system may watch no more files; the bundler says so.
  watcher.on('error', () => watcher.close());
}
