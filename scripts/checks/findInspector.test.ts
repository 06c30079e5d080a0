import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { inOwnFolder } from '../inOwnFolder';
import { findInspector } from './findInspector';

test.each([
  ['entry.js', 'start()', /^$/],
  ['entry.js', 'new WebSocket("ws://localhost:9393/inspector")', /holds src\/platform\/inspector\/protocol/],
  ['index.html', '', /no scripts/],
])('a release of %s with "%s"', (name, content, expected) =>
  inOwnFolder(async (folder) => {
    writeFileSync(join(folder, name), content);
    expect(findInspector(folder)).toMatch(expected);
  }),
);
