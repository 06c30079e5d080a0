/*
 * Reads the TypeScript files below `src` into texts by path, without those whose path matches
 * `NOT_SHOWN_TO_USERS`, such as tests.
 */
import { readFileSync } from 'node:fs';
import { listFiles } from '../../listFiles';

const NOT_SHOWN_TO_USERS =
  /\.test\.tsx?$|\.d\.ts$|\/catalogue\/[A-Z]|^src\/app\/catalogue\/|^src\/i18n\/tables\//;

export const readAppSources = (): Record<string, string> =>
  Object.fromEntries(
    listFiles('src')
      .filter((file) => /\.tsx?$/.test(file) && !NOT_SHOWN_TO_USERS.test(file))
      .map((file) => [file, readFileSync(file, 'utf8')]),
  );
