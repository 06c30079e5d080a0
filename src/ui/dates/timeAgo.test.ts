import i18n from '@/i18n';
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

test.each([
  ['fr_ca', 'il y a 3 minutes', 'il y a environ 3 heures'],
  ['es', 'hace 3 minutos', 'hace alrededor de 3 horas'],
  ['en', '3 minutes ago', '3 hrs ago'],
])('in "%s" both forms are in its words', async (code, long, short) => {
  await i18n.changeLanguage(code);
  expect(getLastUpdated(minutesAgo(3), NOW)).toBe(long);
  expect(formatTimeAgo(minutesAgo(190), NOW)).toBe(short);
});
