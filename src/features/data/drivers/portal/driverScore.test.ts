/*
 * Covers the mean, its rounding, a zero that counts as known, and scores that are missing.
 */
import { driverScoreOf } from './driverScore';

test.each([
  [80, 65, 72.5],
  [80, 64.5, 72.3],
  [80, null, 80],
  [null, 61.04, 61],
  [0, 50, 25],
  [null, null, 0],
])('safety %s and performance %s give %s', (safety_score, performance_score, score) => {
  expect(driverScoreOf({ safety_score, performance_score })).toBe(score);
});
