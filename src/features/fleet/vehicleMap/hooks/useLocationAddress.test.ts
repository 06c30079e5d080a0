import { act, renderHook } from '@testing-library/react-native';
import { getAddressAPI } from '@/core/geo/getAddress';
import { type TimedPoint, useLocationAddress } from './useLocationAddress';

jest.mock('@/core/geo/getAddress');

const MINUTE = 60_000;
/** A hundredth of a degree is a little more than a kilometre. */
const point = (kilometres: number, minutes: number) => ({
  latitude: 18 + kilometres / 100,
  longitude: 73,
  timestamp: minutes * MINUTE,
});

function replay() {
  const answers: ((address: string) => void)[] = [];
  jest
    .mocked(getAddressAPI)
    .mockImplementation(() => new Promise((resolve) => answers.push((address) => resolve({ address }))));
  const hook = renderHook((at: TimedPoint | null) => useLocationAddress(at), { initialProps: point(0, 1) });
  const answer = (index: number, address: string) => act(async () => answers[index]?.(address));
  return { ...hook, answers, answer };
}

test.each([
  ['far but soon', point(50, 10), 1],
  ['late but near', point(4, 60), 1],
  ['late and far', point(5, 12), 2],
  ['early and far', point(5, -12), 2],
])('only time and distance together ask again: %s', async (_, next, requests) => {
  const { rerender, answers, answer } = replay();
  await answer(0, 'Pune');
  rerender(next);
  expect(answers).toHaveLength(requests);
});

test('the next track inherits neither the address nor a late answer', async () => {
  const { result, rerender, answer } = replay();
  await answer(0, 'Pune');
  rerender(point(50, 60));
  rerender(null);
  rerender(point(50, 61));
  await answer(1, 'Late');
  expect(result.current).toBeUndefined();
  await answer(2, 'Nashik');
  expect(result.current).toBe('Nashik');
});
