import { getAtPath, type KnownPath } from './path';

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

test('a written path compiles only where the types know it', () => {
  interface Source {
    list?: { id: string }[];
    byId: Record<string, { name: string }>;
    paging: { total: number };
  }
  const read = <Path extends string>(path: KnownPath<Source, Path>) => getAtPath(state, path);
  const id: string = 'a';
  expect(read('list[0].id')).toBe('a');
  read(`byId.${id}.name`);
  // @ts-expect-error the first step is misspelt
  read('lists[0].id');
  // @ts-expect-error the last step is misspelt
  read('paging.totl');
  // @ts-expect-error a step behind a variable one is misspelt
  read(`byId.${id}.nmae`);
});
