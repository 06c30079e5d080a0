import { act, renderHook } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { useTransition } from './useTransition';

afterEach(() => jest.restoreAllMocks());

test('what is cut short on its way out has left, but not what comes back', () => {
  let cutShort = () => {};
  jest.spyOn(Animated, 'timing').mockReturnValue({
    start: (callback) => {
      cutShort = () => callback?.({ finished: false });
    },
    stop: () => cutShort(),
    reset: () => {},
  });
  const { result, rerender } = renderHook((isVisible: boolean) => useTransition(isVisible, 300), {
    initialProps: true,
  });

  rerender(false);
  rerender(true);
  expect(result.current.isPresent).toBe(true);
  rerender(false);
  act(() => cutShort());
  expect(result.current.isPresent).toBe(false);
});
