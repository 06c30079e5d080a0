import spanish from '@/i18n/tables/es';
import turkish from '@/i18n/tables/tr';
import { formatDuration, getTimeSince, secondsToMinutes, splitDuration, translateDuration } from './duration';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

test.each([
  [-5, [1, 's'], '1s'],
  [999, [1, 's'], '1s'],
  [1001, [2, 's'], '2s'],
  [MINUTE - 1, [60, 's'], '60s'],
  [MINUTE, [1, 'min'], '1min'],
  [HOUR, [1, 'hr'], '1hr'],
  [HOUR + MINUTE, [1, 'hr', 1, 'min'], '1hr 1min'],
  [DAY, [1, 'd'], '1d'],
  [DAY + 59 * MINUTE, [1, 'd'], '1d'],
  [DAY + HOUR, [1, 'd', ', 1', 'hr'], '1d 1hr'],
  [DAY + 23.5 * HOUR, [1, 'd', ', 24', 'hr'], '1d 24hr'],
  [Number.NaN, undefined, '--'],
])('%s ms is split into %j and shown as %j', (duration, parts, text) => {
  expect(splitDuration(duration)).toEqual(parts);
  expect(getTimeSince(splitDuration(duration))).toBe(text);
});

test.each([
  [undefined, '-'],
  [0, '-'],
  [59.6, '60 secs'],
  [-30.5, '-31 secs'],
  [60, '1 mins'],
  [90, '2 mins'],
  [3600, '60 mins'],
  [3601, '1 hr 0 min'],
  [3660, '1 hr 1 min'],
  [3661, '1 hr 1 mins'],
  [7170, '1 hr 60 mins'],
  [7200, '2 hrs 0 min'],
])('%s s is %j', (seconds, text) => {
  expect(secondsToMinutes(seconds)).toBe(text);
});

const COUNTDOWN = { units: ['year', 'month', 'day'], noCommas: true } as const;

test.each<[string, ...Parameters<typeof formatDuration>]>([
  ['0 seconds', -5],
  ['59 seconds', MINUTE - 1],
  ['1 minute', MINUTE + 1000],
  ['2 hours, 5 minutes', 2 * HOUR + 5 * MINUTE],
  ['40 days, 1 minute', 40 * DAY + MINUTE],
  ['1 month 9 days', 40 * DAY, COUNTDOWN],
  ['0 days', HOUR, COUNTDOWN],
  ['--', Number.NaN],
  ['1 día, 5 minutos', DAY + 5 * MINUTE, { words: spanish.dateWords }],
  ['1 ay 9 gün', 40 * DAY, { ...COUNTDOWN, words: turkish.dateWords }],
])('%s', (text, ...args) => {
  expect(formatDuration(...args)).toBe(text);
});

test.each([
  ['2 hrs 5 mins', '2 horas 5 minutos'],
  ['1 hr, 1 min', '1 hora, 1 minuto'],
  ['1 Day 45 secs', '1 día 45 segundos'],
  ['-', '-'],
])('%s is %s in Spanish, and stays in English', (short, inSpanish) => {
  expect(translateDuration(short, spanish.dateWords)).toBe(inSpanish);
  expect(translateDuration(short, undefined)).toBe(short);
});
