import { act, renderHook } from '@testing-library/react-native';
import { useCountdown } from './useCountdown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const HOUR = 3_600_000;

test.each([
  ['goes on while the phone sleeps', 20_000, 9],
  ['is not held up by a clock that is set back', -HOUR, 29],
  ['is over once its time has passed', HOUR, 0],
])('a countdown %s', (_, jump, left) => {
  const { result } = renderHook(() => useCountdown(30));
  jest.setSystemTime(Date.now() + jump);
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current.secondsLeft).toBe(left);
});

test('a countdown that begins anew shows the given number first', () => {
  const { result } = renderHook(() => useCountdown());
  act(() => result.current.start(30, 29));
  expect(result.current.secondsLeft).toBe(29);
  act(() => jest.advanceTimersByTime(30_000));
  expect(result.current.secondsLeft).toBe(0);
});
