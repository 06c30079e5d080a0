import { readdirSync, statSync } from 'node:fs';
import { posix } from 'node:path';

/** The file itself, or all files below a folder, in a fixed order. */
export function listFiles(path: string): string[] {
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path)
    .sort()
    .flatMap((name) => listFiles(posix.join(path, name)));
}
