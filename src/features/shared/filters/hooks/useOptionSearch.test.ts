/*
 * Drives `useOptionSearch` with a loader whose promises are settled by hand, to pin down which
 * answer counts when searches overlap, fail or take too long. `search` records the requests in
 * order, `answer` settles one by its place in that list, and `shown` reduces the hook's state to
 * 'loading' or the labels on show.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { FilterOption } from '../types';
import { useOptionSearch } from './useOptionSearch';

function search() {
  const requests: { text: string; resolve: (options: FilterOption[]) => void; reject: () => void }[] = [];
  const load = (text: string) =>
    new Promise<FilterOption[]>((resolve, reject) => requests.push({ text, resolve, reject }));
  const { result, rerender } = renderHook((owner: string) => useOptionSearch(load, owner), {
    initialProps: 'A',
  });
  return {
    requests,
    result,
    rerender,
    // Without a label the request is rejected. The async `act` lets the promise handlers and their
    // state updates finish before the test reads on.
    answer: (place: number, label?: string) =>
      act(async () =>
        label ? requests[place]?.resolve([{ label, value: label }]) : requests[place]?.reject(),
      ),
    shown: () => (result.current.loading ? 'loading' : result.current.items.map(({ label }) => label)),
  };
}

test('a slow answer for the former owner is never shown, nor are its options after a failure', async () => {
  const { result, rerender, answer, shown } = search();
  await answer(0, 'of A');
  act(() => result.current.onSearch('x'));
  // The change of owner starts request 2 with an empty text, and the cleanup of the effect for 'x'
  // makes request 1 stale.
  rerender('B');
  await answer(1, 'slow, of A');
  expect(shown()).toBe('loading');
  // A failure keeps earlier options only for the same owner; 'of A' belongs to A, so B gets an
  // empty list.
  await answer(2);
  expect(shown()).toEqual([]);
});

test('a search that gets no answer has failed after half a minute, and a late answer mends that', async () => {
  // Must come before `search`, because the hook starts its time limit as it mounts.
  jest.useFakeTimers();
  const { result, answer, shown } = search();
  await act(() => jest.advanceTimersByTimeAsync(29_000));
  expect(shown()).toBe('loading');
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect([shown(), typeof result.current.onTryAgain]).toEqual([[], 'function']);
  await answer(0, 'late');
  expect([shown(), result.current.onTryAgain]).toEqual([['late'], undefined]);
  jest.useRealTimers();
});

test('a failure keeps the options, and opening the sheet asks again', async () => {
  const { requests, result, answer, shown } = search();
  await answer(0, 'first');
  act(() => result.current.onOpenDropdown());
  act(() => result.current.onSearch('MH'));
  await answer(1);
  expect(shown()).toEqual(['first']);
  act(() => result.current.onOpenDropdown());
  act(() => result.current.onCloseModal());
  // The first opening adds no request, since nothing had failed. The second repeats 'MH', and
  // closing then searches for '' again.
  expect(requests.map(({ text }) => text)).toEqual(['', 'MH', 'MH', '']);
});
