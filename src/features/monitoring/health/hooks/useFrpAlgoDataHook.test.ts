/*
 * Checks how long a fetched rail pressure stands in for the stored one. Each case starts from a
 * good stored 50, lets the live 90 arrive, then swaps the stored result and renders again.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getFrpGraphAPI } from '../api/getFrpGraph';
import { useAlgorithmResult } from './useAlgorithmResult';
import { useFrpAlgoDataHook } from './useFrpAlgoDataHook';

/**
 * The same function on every render, as the hook's effect depends on it and would otherwise fetch
 * again.
 */
const mockDispatch = jest.fn();
jest.mock('react-redux', () => ({ useDispatch: () => mockDispatch }));
jest.mock('@/core/store/selectors', () => ({ useCurrentVehicleId: () => 'a' }));
jest.mock('../api/getFrpGraph');
jest.mock('./useAlgorithmResult', () => ({ useAlgorithmResult: jest.fn() }));

const resultOf = (value: number, time: number, health_status = 0) => ({
  time,
  algos: { health_status, values: { description: { curr_reading: { value } } } },
});

// The live 90 is tied to the stored time of 1. It survives while that time and the good status
// stay; time 2 or status 2 ends it.
test.each([
  ['outlasts a refetch of the same result', resultOf(50, 1), 90],
  ['gives way to a newer result', resultOf(60, 2), 60],
  ['gives way to a finding', resultOf(20, 1, 2), 20],
])('the live rail pressure %s', async (_, refetched, shown) => {
  jest.mocked(getFrpGraphAPI).mockResolvedValue({ result: resultOf(90, 5) });
  jest.mocked(useAlgorithmResult).mockReturnValue(resultOf(50, 1));
  const { result, rerender } = renderHook(useFrpAlgoDataHook);
  // Lets the fetch settle, so that the live reading is held before the stored result changes.
  await act(async () => {});

  jest.mocked(useAlgorithmResult).mockReturnValue(refetched);
  rerender(undefined);
  expect(result.current.algos?.values?.description?.curr_reading?.value).toBe(shown);
});
