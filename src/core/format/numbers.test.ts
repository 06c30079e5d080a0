import { getConfig, setConfig } from '@/core/config/configStore';
import { US_BASE_URL } from '@/core/env/regions';
import { convertToLocaleString, roundAsWritten, roundToDecimals } from './numbers';

const { baseUrl } = getConfig();
afterEach(() => setConfig({ baseUrl }));

test.each([
  [999, '999', '999'],
  [999.2, '1,000', '999.2'],
  [1234, '1,234', '1234'],
  [-0.5, '0', '-0.5'],
  [-1234, '-1,234', '-1,234'],
  [-123456, '-1,23,456', '-123,456'],
  [3_600_000, '36,00,000', '3,600,000'],
  [12000.5, '12,001', '12,000.5'],
  [0.12345, '1', '0.123 45'],
  ['1.123456', '2', '1.123 456 '],
])('%s is grouped as %j in India and as %j in America', (value, indian, american) => {
  expect(convertToLocaleString(value)).toBe(indian);
  expect(convertToLocaleString(value, true)).toBe(american);
  setConfig({ baseUrl: US_BASE_URL });
  expect(convertToLocaleString(value)).toBe(american);
});

test('Indian grouping keeps the fraction when it must not raise', () => {
  expect(convertToLocaleString(123456.78, false, false)).toBe('1,23,456.78');
});

test.each([
  [1.005, 2, 1, 1.01],
  [12.345, 2, 12.35, 12.35],
  [2.5, 0, 3, 3],
  [-2.5, 0, -2, -2],
  [0.00000012, 2, 0, 0],
])('%s to %s decimals is %s as held and %s as written', (value, digits, held, written) => {
  expect(roundToDecimals(value, digits)).toBe(held);
  expect(roundAsWritten(value, digits)).toBe(written);
});
