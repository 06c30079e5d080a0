import { formatTimeAgo, getLastUpdated } from './timeAgo';

const NOW = Date.UTC(2026, 2, 11);
const minutesAgo = (minutes: number) => NOW - minutes * 60_000;

test.each([
  [59, '59 min ago'],
  [190, '3 hrs ago'],
  [24 * 60 + 5, '1 days 0 hrs ago'],
])('%d minutes read "%s"', (minutes, text) => {
  expect(formatTimeAgo(minutesAgo(minutes), NOW)).toBe(text);
});

test.each([
  [minutesAgo(4), '4 minutes ago'],
  [minutesAgo(-2), 'less than a minute ago'],
  [undefined, ''],
])('a reading of %s is "%s"', (time, text) => {
  expect(getLastUpdated(time, NOW)).toBe(text);
});
