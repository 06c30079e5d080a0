import {
  addYears,
  differenceInCalendarDays,
  differenceInMinutes,
  differenceInMonths,
  differenceInYears,
  format,
  isPast,
  isThisYear,
  isValid,
  parseISO,
} from 'date-fns';
import type { DateWords } from '@/i18n/types';

/** An instant as a date, milliseconds or text; 0 and "" count as missing. */
export type DateInput = Date | number | string | null | undefined;
export type DatePart = 'date' | 'time';

interface FormatOptions {
  showSeconds?: boolean;
}

interface RangeOptions extends FormatOptions {
  /** A pattern of its own for both ends. */
  format?: string;
  onlyShow?: DatePart;
}

const MISSING = '--';
const MILLISECONDS_AS_TEXT = /^\d{12,}$/;

/**
 * Reads what the back end sends. A text that is no number counts only in its ISO form: of others `new Date` makes a
 * different day in each engine. One without a time is that day here, not its midnight in Greenwich.
 */
export function toDate(value: DateInput): Date | undefined {
  if (!value) return undefined;
  const given = typeof value === 'string' && MILLISECONDS_AS_TEXT.test(value) ? Number(value) : value;
  const date = typeof given === 'string' ? parseISO(given) : new Date(given);
  return isValid(date) ? date : undefined;
}

/** The pattern for a part, or for date and time. It is the same for every date. */
export function getStandardDateFormat(
  _value?: unknown,
  part?: DatePart,
  { showSeconds = false }: FormatOptions = {},
): string {
  const time = showSeconds ? 'h:mm:ss aaa' : 'h:mm aaa';
  if (part === 'time') return time;
  return part === 'date' ? 'd MMM yyyy' : `d MMM yyyy, ${time}`;
}

export function getStandardDateString(value: DateInput, part?: DatePart, options?: FormatOptions): string {
  const date = toDate(value);
  return date ? format(date, getStandardDateFormat(value, part, options)) : MISSING;
}

export function getDateRangeString(start: DateInput, end: DateInput, options: RangeOptions = {}): string {
  const [from, to] = [toDate(start), toDate(end)];
  if (!from || !to) return MISSING;
  const pattern = options.format ?? getStandardDateFormat(undefined, options.onlyShow, options);
  return `${format(from, pattern)} - ${format(to, pattern)}`;
}

/** "3 days" or, for a moment of today, "2 hours 5 minutes". English unless given another language's words. */
export function getDaysOrTimeSince(value: DateInput, words?: DateWords): string {
  const date = toDate(value);
  if (!date) return '';
  const now = new Date();
  const days = differenceInCalendarDays(now, date);
  if (days > 0) return words?.formatDistance('xDays', days) ?? (days === 1 ? '1 day' : `${days} days`);
  const minutes = Math.max(0, differenceInMinutes(now, date));
  const [hours, rest] = [Math.floor(minutes / 60), minutes % 60];
  return words
    ? `${words.formatDistance('xHours', hours)} ${words.formatDistance('xMinutes', rest)}`
    : `${hours} hours ${rest} minutes`;
}

/** An age such as "03 Y 07 M"; nothing for what is yet to come. */
export function getYearsAndMonthsDifference(value: DateInput, reference: DateInput = new Date()): string {
  const [date, end] = [toDate(value), toDate(reference)];
  if (!date || !end || date > end) return '';
  const years = differenceInYears(end, date);
  const months = differenceInMonths(end, addYears(date, years));
  const twoDigits = (count: number) => String(count).padStart(2, '0');
  return `${twoDigits(years)} Y ${twoDigits(months)} M`;
}

export function isPastDate(value: DateInput): boolean {
  const date = toDate(value);
  return date !== undefined && isPast(date);
}

export function isDateInCurrentYear(value: DateInput): boolean {
  const date = toDate(value);
  return date !== undefined && isThisYear(date);
}
