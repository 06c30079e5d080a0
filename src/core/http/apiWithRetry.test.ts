import { apiWithRetry } from './apiWithRetry';
import { isCancelled, loggedOutError } from './client';
import { closeEra } from './sessionEra';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const failureOf = (tries: Promise<unknown>) => tries.catch((failure) => failure);

test('gives up after five tries, two seconds apart', async () => {
  const request = jest.fn().mockRejectedValue(new Error('down'));
  const outcome = failureOf(apiWithRetry(request));
  await jest.advanceTimersByTimeAsync(7999);
  expect(request).toHaveBeenCalledTimes(4);
  await jest.advanceTimersByTimeAsync(1);
  expect(await outcome).toEqual(new Error('API request failed'));
  expect(request).toHaveBeenCalledTimes(5);
});

test.each([
  ['during a try', loggedOutError(), () => {}],
  ['during a pause', new Error('down'), closeEra],
])('a logout %s ends the tries', async (_, failure, meanwhile) => {
  const request = jest.fn().mockRejectedValue(failure);
  const outcome = failureOf(apiWithRetry(request));
  await jest.advanceTimersByTimeAsync(1000);
  meanwhile();
  await jest.runAllTimersAsync();
  expect(isCancelled(await outcome)).toBe(true);
  expect(request).toHaveBeenCalledTimes(1);
});
