/*
 * Checks that the default period moves on with the day, while a picked one keeps its times and
 * changes only its name.
 */
import { addDays, endOfDay, startOfDay } from 'date-fns';
import { DEFAULT_PERIOD, getCurrentPeriod, namePeriod } from './tankPeriod';

test('an app that stays open over midnight tells of the new day, and calls no other day "Today"', () => {
  // Months count from 0, so this is 11 March, ten minutes before midnight; `later` falls on the
  // 12th.
  const today = new Date(2026, 2, 11, 23, 50);
  const [now, later] = [today.getTime(), addDays(today, 1).getTime()];
  const range = { startTime: startOfDay(now).getTime(), endTime: endOfDay(now).getTime() };
  const picked = { ...range, timeString: 'Today', pickedAt: now };
  expect([now, later].map((time) => getCurrentPeriod(DEFAULT_PERIOD, time).endTime)).toEqual([
    range.endTime,
    endOfDay(later).getTime(),
  ]);
  // `toBe` asks for the same object, not just equal times.
  expect(getCurrentPeriod(picked, later)).toBe(picked);
  expect([now, later].map((time) => namePeriod(picked, time))).toEqual([
    'Today',
    '11 Mar 2026, 12:00 am - 11 Mar 2026, 11:59 pm',
  ]);
});
