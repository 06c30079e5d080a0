import type { DailyRow } from './briefReportRequests';

const HOUR = 3_600_000;

/** Hours can't be negative; a meter that was replaced makes them seem so. */
export const knownHours = (hours: number) => (hours < 0 ? '--' : hours);

/** A day without engine hours counts with its moving time. */
export const sumEngineHours = (days: readonly DailyRow[]) =>
  knownHours(
    days.reduce(
      (sum, day) => sum + (Number(day.engine_hours) || Number(day.total_moving_time) / HOUR || 0),
      0,
    ),
  );
