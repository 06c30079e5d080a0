/*
 * Pins the wording at the edges: 90 seconds stay one minute, 91 make two, and 3591 carry over into
 * a full hour.
 */
import { formatDurationText } from './formatDurationText';

test.each([
  [0, '0 min'],
  [1, '1 sec'],
  [45, '45 secs'],
  [60, '1 min'],
  [90, '1 min'],
  [91, '2 mins'],
  [3591, '1 hr'],
  [5430, '1 hr, 30 mins'],
  [90_000, '1 day, 1 hr'],
])('%d seconds read "%s"', (seconds, text) => {
  expect(formatDurationText(seconds * 1000)).toBe(text);
});
