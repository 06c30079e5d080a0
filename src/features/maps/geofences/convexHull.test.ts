/*
 * Checks which corners the hull keeps, and in which order. Points are written as two digits each,
 * so that a case is just the tapped points and the expected hull. The comparison minds the order,
 * so the right corners from another start fail.
 */
import { getConvexHull } from './convexHull';

/** "12" is latitude 1, longitude 2. */
const points = (text: string) =>
  text
    .split(' ')
    .map(([latitude, longitude]) => ({ latitude: Number(latitude), longitude: Number(longitude) }));

test.each([
  ['two points stay as they were tapped', '55 11', '55 11'],
  ['a square begins in the south-west and goes east', '55 11 51 15', '11 15 55 51'],
  ['points inside and on an edge are dropped', '11 15 55 51 33 13', '11 15 55 51'],
  ['a point outside swallows a corner', '11 15 33 83', '11 15 83'],
  ['repeated points count once', '11 15 53 11 53', '11 15 53'],
  ['points on a line leave its ends', '33 11 55', '11 55'],
])('%s', (_, tapped, hull) => {
  // The store's lists are frozen.
  const given = points(tapped);
  // Sorting the given array in place would throw here.
  Object.freeze(given);
  expect(getConvexHull(given)).toEqual(points(hull));
});
