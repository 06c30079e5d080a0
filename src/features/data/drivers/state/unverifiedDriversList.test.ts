/*
 * Plays a back end whose rows move up when a sighting is linked, and checks that paging on still
 * finds each one.
 */
import { getNextPage } from '@/core/shared/usePagination';
import {
  fetchUnverifiedDriverSuccess,
  unverifiedDriversListReducer as reducer,
  removeVerifiedSighting,
} from './unverifiedDriversList';

test('no sighting is missed after one was linked, which moves up the pages to come', () => {
  const sightings = ['a', 'b', 'c', 'd', 'e'].map((id) => ({ id }));
  const fetchPage = (state: ReturnType<typeof reducer>, pnum: number) => {
    const drivers = sightings.slice(2 * pnum - 2, 2 * pnum);
    const response = { drivers, paging: { pnum, psize: 2, isLastPage: 2 * pnum >= sightings.length } };
    return reducer(state, fetchUnverifiedDriverSuccess({ response, pnum }));
  };
  let state = fetchPage(fetchPage(reducer(undefined, { type: 'start' }), 1), 2);
  // Three rows stay held, so the page number falls to floor(3 / 2) = 1. Page 2 is fetched again
  // and brings d, which is held already, and e.
  sightings.shift();
  state = reducer(state, removeVerifiedSighting('a'));
  for (let next = getNextPage(state.data.paging ?? {}); next; next = getNextPage(state.data.paging ?? {}))
    state = fetchPage(state, next);
  expect(state.data.drivers).toEqual(sightings);
});
