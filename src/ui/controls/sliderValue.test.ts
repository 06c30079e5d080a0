import { shareOfValue, valueAtShare } from './sliderValue';

test.each([
  [-0.2, 50],
  [0.3, 350],
  [0.999, 1050],
  [1, 1070],
  [1.4, 1070],
])('at %d of the track the value is %d', (share, value) => {
  expect(valueAtShare(share, { min: 50, max: 1070, step: 100 })).toBe(value);
});

test('the thumb stays on a track without length, and for a value that is no number', () => {
  expect(shareOfValue(0, { min: 0, max: 0, step: 0 })).toBe(0);
  expect(shareOfValue(Number.NaN, { min: 0, max: 9, step: 0 })).toBe(0);
});
