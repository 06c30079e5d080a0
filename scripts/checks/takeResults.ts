import { readFileSync, rmSync } from 'node:fs';

/** Reads and removes the file in which a test runner has left its results; one that broke down leaves none. */
export function takeResults<Results>(file: string): Results | undefined {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return undefined;
  } finally {
    rmSync(file, { force: true });
  }
}
