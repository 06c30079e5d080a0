import { setConfig } from '@/core/config/configStore';
import { buildConfig } from '@/core/env/buildConfig';
import { calculateGSTAmount, calculateTotalAmount, getAmountWithCurrency } from './money';

const { BASE_URL, US_BASE_URL } = buildConfig;

test.each([
  [BASE_URL, 4956, undefined, false, '₹ 4,956'],
  [BASE_URL, 500_000.5, undefined, false, '₹ 5,00,000.50'],
  [BASE_URL, 4956.01, undefined, true, '₹ 4,957'],
  [BASE_URL, null, '', false, '₹ 0'],
  [US_BASE_URL, 500_000.5, undefined, false, '$ 500,000.50'],
  [US_BASE_URL, 1179, '₹', false, '₹ 1,179'],
])('at %s, %p with the symbol %p and raised %p reads %p', (baseUrl, amount, symbol, isRaised, text) => {
  setConfig({ baseUrl });
  expect(getAmountWithCurrency(amount, symbol, isRaised)).toBe(text);
});

test('GST is added unrounded', () => {
  expect(calculateGSTAmount(999)).toBe(179.82);
  expect(calculateTotalAmount(1000)).toBe(1180);
});
