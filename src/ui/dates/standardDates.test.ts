import { es } from 'date-fns/locale/es';
import {
  getDateRangeString,
  getDaysOrTimeSince,
  getStandardDateString,
  getYearsAndMonthsDifference,
  isPastDate,
} from './standardDates';

const moment = new Date(2025, 2, 7, 15, 7, 9);

afterEach(() => jest.useRealTimers());

test('dates are written in the standard patterns', () => {
  expect(getStandardDateString(moment)).toBe('7 Mar 2025, 3:07 pm');
  expect(getStandardDateString(moment.getTime(), undefined, { showSeconds: true })).toBe(
    '7 Mar 2025, 3:07:09 pm',
  );
  expect(getStandardDateString(moment.toISOString(), 'time', { showSeconds: true })).toBe('3:07:09 pm');
  // Read as midnight in Greenwich, this would be the 6th in America.
  expect(getStandardDateString('2025-03-07', 'date')).toBe('7 Mar 2025');
  expect(getStandardDateString(String(moment.getTime()))).toBe('7 Mar 2025, 3:07 pm');
});

test.each([undefined, null, 0, '', 'no date', '11-03-2026', Number.NaN])('%p is no date', (value) => {
  expect(getStandardDateString(value)).toBe('--');
  expect(getDateRangeString(value, moment)).toBe('--');
  expect(getDaysOrTimeSince(value)).toBe('');
  expect(getYearsAndMonthsDifference(value)).toBe('');
  expect(isPastDate(value)).toBe(false);
});

test('both ends of a range use one pattern', () => {
  const end = new Date(2025, 2, 9, 9, 0);
  expect(getDateRangeString(moment, end)).toBe('7 Mar 2025, 3:07 pm - 9 Mar 2025, 9:00 am');
  expect(getDateRangeString(moment, end, { onlyShow: 'date' })).toBe('7 Mar 2025 - 9 Mar 2025');
  expect(getDateRangeString(moment, end, { format: 'dd MMMM yyyy' })).toBe('07 March 2025 - 09 March 2025');
});

test.each([
  [new Date(2025, 2, 6, 23, 30), new Date(2025, 2, 7, 0, 10), '1 day'],
  [new Date(2025, 2, 4, 13, 0), new Date(2025, 2, 7, 12, 0), '3 days'],
  [new Date(2025, 2, 7, 9, 55), new Date(2025, 2, 7, 12, 0), '2 hours 5 minutes'],
  [new Date(2025, 2, 7, 11, 0), new Date(2025, 2, 7, 12, 0), '1 hours 0 minutes'],
])('%s, asked at %s, is %s ago', (date, now, since) => {
  jest.useFakeTimers({ now });
  expect(getDaysOrTimeSince(date)).toBe(since);
});

test("a time since then in another language's words", () => {
  jest.useFakeTimers({ now: new Date(2025, 2, 7, 12, 5) });
  const since = [new Date(2025, 2, 4), new Date(2025, 2, 7, 11)].map((date) => getDaysOrTimeSince(date, es));
  expect(since).toEqual(['3 días', '1 hora 5 minutos']);
});

test('an age is whole years, then whole months', () => {
  expect(getYearsAndMonthsDifference(new Date(2021, 6, 18), new Date(2025, 2, 7))).toBe('03 Y 07 M');
  expect(getYearsAndMonthsDifference(new Date(2026, 0, 1), new Date(2025, 2, 7))).toBe('');
});
