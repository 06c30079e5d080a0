import { addQueryParams } from './addQueryParams';
import { getNextPage } from './usePagination';

test.each([
  [' types ', [1, 2, 3], '?types=1%2C2%2C3'],
  ['text', ' two words ', '?text=+two+words+'],
  ['flag', false, '?flag=false'],
  ['blank', '  ', ''],
  ['list', [], ''],
  ['number', Number.NaN, ''],
  ['record', {}, ''],
  ['nothing', null, ''],
])('the parameter %j with %j', (key, value, query) => {
  const url = new URL('https://api.example/');
  addQueryParams(url, key, value);
  expect(url.search).toBe(query);
});

test.each([
  [{ pnum: 1, psize: 20, total: 20 }, 2],
  [{ pnum: 1, psize: 20, total: 19 }, undefined],
  [{ pageNumber: 2, pageSize: 10, total: 25 }, 3],
  [{ pnum: 4, psize: 10, total: 25, isLastPage: false }, 5],
  [{ pnum: 1, psize: 10, total: 25, isLastPage: true }, undefined],
])('after %j comes page %j', (paging, next) => {
  expect(getNextPage(paging)).toBe(next);
});
