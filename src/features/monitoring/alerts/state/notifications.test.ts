/*
 * Checks the paging that the reducer stores when no total is known: page 2 with a record leads to
 * 3, an empty one to none.
 */
import { getNextPage } from '@/core/shared/usePagination';
import { getNotificationsSuccess, notificationsReducer } from './notifications';

test.each([
  [[{ not_id: 'a' }], 3],
  [[], undefined],
])('without a total, a second page of %j is followed by page %s', (data, next) => {
  const answered = getNotificationsSuccess({ concat: true, result: { data, pageNumber: 2 } });
  expect(getNextPage(notificationsReducer(undefined, answered).paging ?? {})).toBe(next);
});
