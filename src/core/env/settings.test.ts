/*
 * Compares the commented-out `# NAME=value` lines of the example file with the defaults, names and
 * values alike.
 */
import { readFileSync } from 'node:fs';
import { DEFAULT_SETTINGS } from './settings';

test('the example file names every setting with its default', () => {
  const example = readFileSync('.env.example', 'utf8');
  const documented = [...example.matchAll(/^# ([A-Z_]+)=(.*)$/gm)].map(([, name, value]) => [name, value]);
  expect(Object.fromEntries(documented)).toEqual(DEFAULT_SETTINGS);
});
