import { formatDistanceStrict } from 'date-fns';
import i18n from '@/i18n';
import { getStandardDateString, toDate } from '@/ui/dates/standardDates';
import type { Bounds } from '../types';

/** "22 - 34 °C". */
export const showRange = (range: Bounds | undefined, unit: string) =>
  range?.length ? `${range.map((bound) => Math.round(Number(bound))).join(' - ')} ${unit}` : '-';

/** "11 Mar 2026, 9:55 am (5 minutes ago)"; never a time to come, whatever the clock of the phone says. */
export function showLastUpdate(time: number, now: number): string {
  const date = toDate(time);
  const distance = date
    ? ` (${formatDistanceStrict(date, Math.max(now, date.getTime() + 1), { addSuffix: true, locale: i18n.dateWords })})`
    : '';
  return getStandardDateString(time) + distance;
}

export const getScreenshotName = (plate = '') =>
  `${plate.replace(/\s+|[/\\]/g, '-')}-vehicle-health_battery-temperature-check`;
