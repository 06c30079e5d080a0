import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { onReachabilityChange } from '@/platform/network';
import { useReturnCount } from './useReturnCount';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/platform/network', () => ({
  getReachability: async () => true,
  onReachabilityChange: jest.fn(() => () => {}),
}));

test.each([
  { isReading: false, absences: [1], returns: 1, isFetchedAnew: false },
  { isReading: true, absences: [1], returns: 0, isFetchedAnew: false },
  { isReading: true, absences: [60], returns: 1, isFetchedAnew: false },
  { isReading: true, absences: [3, 3, 3], returns: 1, isFetchedAnew: false },
  { isReading: true, absences: [3, 3, 3], returns: 0, isFetchedAnew: true },
])(
  'away for $absences minutes, isReading $isReading, isFetchedAnew $isFetchedAnew: $returns, once online',
  async ({ isReading, absences, returns, isFetchedAnew }) => {
    let time = Date.now();
    jest.spyOn(Date, 'now').mockImplementation(() => time);
    const listen = jest.spyOn(AppState, 'addEventListener');
    const { result, rerender } = await renderHook((hasRows: boolean) => useReturnCount(hasRows), {
      initialProps: isReading,
    });
    const turn = (state: AppStateStatus) =>
      act(async () => listen.mock.calls.forEach(([, onChange]) => void onChange(state)));
    const setOnline = (isOnline: boolean) =>
      act(async () => jest.mocked(onReachabilityChange).mock.calls.forEach(([tell]) => void tell(isOnline)));

    for (const minutes of absences) {
      const before = result.current;
      await turn('background');
      await setOnline(false);
      time += minutes * 60_000;
      await turn('active');
      expect(result.current).toBe(before);
      await setOnline(true);
      if (isFetchedAnew) for (const hasRows of [false, true]) await rerender(hasRows);
    }
    expect(result.current).toBe(returns);
  },
);
