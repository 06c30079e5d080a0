import { splitAtGaps } from './splitAtGaps';

test('a trail has no line over the way that a vehicle drove while nobody watched it', () => {
  const trail = [18.5, 18.51, 18.52, 18.9, 18.91].map((latitude) => ({ latitude, longitude: 73.8 }));
  expect(splitAtGaps(trail)).toEqual([trail.slice(0, 3), trail.slice(3)]);
});
