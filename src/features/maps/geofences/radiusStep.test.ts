import { getRadiusStep, roundRadius } from './radiusStep';

test('the steps grow with the circle', () => {
  const radii = [499, 500, 999, 1000, 9999, 10_000, 20_000, 20_001];
  expect(radii.map(getRadiusStep)).toEqual([10, 100, 100, 200, 200, 500, 500, 1000]);
});

test.each([
  [1220, 200, 1200],
  [20, 1000, 20],
  [25_000, 1000, 25_000],
])('%d m by steps of %d is %d m', (dragged, step, radius) => {
  expect(roundRadius(dragged, step)).toBe(radius);
});
