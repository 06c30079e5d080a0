import { AppTheme } from './appTheme';
import { hexToRgbA } from './hexToRgbA';

test.each([
  ['#2185D0', 0.15, 'rgba(33,133,208,0.15)'],
  ['#777', 0.5, 'rgba(119,119,119,0.5)'],
  ['#FFFFFF', 0, 'rgba(255,255,255,0)'],
  [AppTheme.colors.text, 1, 'rgba(0,0,0,1)'],
])('%s at %d is %s', (hex, alpha, expected) => {
  expect(hexToRgbA(hex, alpha)).toBe(expected);
});

test.each([
  ['#ffff', 1],
  ['#000000de', 1],
  ['2185D0', 1],
  ['red', 1],
  ['#fff\n', 1],
  ['#fff', 1.2],
  ['#fff', -0.1],
  ['#fff', Number.NaN],
])('%j at %d is refused', (hex, alpha) => {
  expect(() => hexToRgbA(hex, alpha)).toThrow('Bad Hex');
});
