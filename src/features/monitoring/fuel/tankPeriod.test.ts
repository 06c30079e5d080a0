import { addDays, endOfDay, startOfDay } from 'date-fns';
import { asPicked, DEFAULT_PERIOD, getCurrentPeriod, namePeriod } from './tankPeriod';

afterEach(() => jest.useRealTimers());

test('an app that stays open over midnight tells of the new day, and calls no other day "Today"', () => {
  const now = new Date(2026, 2, 11, 23, 50);
  jest.useFakeTimers({ now });
  const range = { startTime: startOfDay(now).getTime(), endTime: endOfDay(now).getTime() };
  const picked = asPicked({ ...range, timeString: 'Today' });
  expect(namePeriod(picked)).toBe('Today');

  jest.setSystemTime(addDays(now, 1));
  expect(getCurrentPeriod(DEFAULT_PERIOD).endTime).toBe(endOfDay(addDays(now, 1)).getTime());
  expect(getCurrentPeriod(picked)).toBe(picked);
  expect(namePeriod(picked)).toBe('11 Mar 2026, 12:00 am - 11 Mar 2026, 11:59 pm');
});
