/*
 * Works out spans of time as pairs of milliseconds, from the first to the last millisecond of
 * whole days in the device's time zone. The score windows are derived from a single moment passed
 * in, so they agree on what today is.
 */
import {
  endOfDay,
  endOfMonth,
  endOfWeek,
  startOfDay,
  startOfMonth,
  startOfWeek,
  subDays,
  subMonths,
  subWeeks,
} from 'date-fns';

export interface Period {
  startTime: number;
  endTime: number;
}

const between = (start: Date, end: Date): Period => ({ startTime: start.getTime(), endTime: end.getTime() });

/** Eight calendar days, with today. */
export const getLastSevenDays = (now: number) => between(startOfDay(subDays(now, 7)), endOfDay(now));

/** Weeks begin on Sunday, whatever the language. */
export function getScoreWindows(now: number) {
  // subMonths stops at the end of a shorter month: 31 March 2026 becomes 28 February, so the month
  // before isn't missed.
  const [weekAgo, monthAgo] = [subWeeks(now, 1), subMonths(now, 1)];
  const week = { weekStartsOn: 0 } as const;
  return [
    { label: 'Aggregate Score', widgetId: 'am-overview/aggregate-score', ...getLastSevenDays(now) },
    {
      label: 'Last Week Score',
      widgetId: 'am-overview/last-week-score',
      ...between(startOfWeek(weekAgo, week), endOfWeek(weekAgo, week)),
    },
    {
      label: 'Last Month Score',
      widgetId: 'am-overview/last-month-score',
      ...between(startOfMonth(monthAgo), endOfMonth(monthAgo)),
    },
  ];
}
