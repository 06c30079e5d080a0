import { getAtPath } from './path';

const state = { list: [{ id: 'a' }], map: { 'main-map-page': { filter: 0 } }, none: null };

test.each([
  ['list[0].id', 'a'],
  ['list.0.id', 'a'],
  ['map["main-map-page"].filter', 0],
  ['map.main-map-page.filter', 0],
  ['none', null],
  ['none.more', undefined],
  ['list[3].id', undefined],
  ['constructor', undefined],
  ['', undefined],
])('%s', (path, expected) => {
  expect(getAtPath(state, path)).toBe(expected);
});
