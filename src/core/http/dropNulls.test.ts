import { dropNulls } from './dropNulls';

test.each([
  ['[1, null, 2]', [1, 2]],
  ['null', undefined],
  ['{}', undefined],
  ['""', undefined],
])('of %s stays %j', (received, rows) => {
  expect(dropNulls<number | null>(JSON.parse(received))).toEqual(rows);
});
