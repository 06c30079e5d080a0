/*
 * Runs useMeasure for an electric account with the store mocked, and feeds its completed rows to
 * getAvgAndAboveValues.
 */
import { renderHook } from '@testing-library/react-native';
import { getAvgAndAboveValues } from '../queries/performance';
import { useMeasure } from './useMeasure';

jest.mock('@/core/store/selectors', () => ({
  useIsEvAccount: () => true,
  useIsCeAccount: () => false,
  useOwnAccountValue: () => undefined,
}));
jest.mock('@/core/store/useStateAtPath', () => ({ useStateAtPath: () => undefined }));

test("an electric bus that only stood doesn't blank its fleet's average", () => {
  const { measure, complete } = renderHook(useMeasure).result.current;
  const rows = [
    { distance: 100, fuel_used: 120 },
    { distance: '50', fuel_used: '70' },
    { distance: 0, fuel_used: 3 },
    { distance: null, fuel_used: null },
  ];
  const { averageMileage, aboveAverageCount } = getAvgAndAboveValues(rows.map(complete), measure);
  // 120 / 100 is 1.2 and 70 / 50 is 1.4, so the average is 1.3, and the vehicle with 1.2 does
  // better. The other two rows are left out.
  expect(averageMileage).toBeCloseTo(1.3);
  expect(aboveAverageCount).toBe(1);
});
