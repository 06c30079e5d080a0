/*
 * Defines the ready-made ranges and the tabs they stand on. A preset stores a function and not
 * fixed dates, so the same object gives the subtitle on its page and, later, the submitted period.
 * Small factories build these functions from a count, and the table joins them with a key and a
 * way to describe the range. The future is cut off only at Submit; a subtitle shows the full
 * range.
 */
import {
  endOfDay,
  endOfMonth,
  endOfWeek,
  format,
  min,
  startOfDay,
  startOfMonth,
  startOfWeek,
  subDays,
  subHours,
  subMinutes,
  subMonths,
  subWeeks,
} from 'date-fns';
import { getDateRangeString } from '@/ui/dates/standardDates';
import type { DateRange } from './cutToNow';
import type { DateRangeValue } from './datePickerOptions';

export interface Preset {
  /** In lower case the translation key of its label. */
  key: string;
  /** Asked anew at each use: time goes on while the picker is open. */
  getRange: (now: Date) => DateRange;
  /**
   * Gets the uncut range, so today's or this week's dates show in full even when the future is
   * disabled.
   */
  describe: (range: DateRange) => string;
}

type GetRange = Preset['getRange'];

/**
 * The count is fixed when the table is built, and the moment comes in at each use.
 */
const lastMinutes =
  (count: number): GetRange =>
  (now) => ({ start: subMinutes(now, count), end: now });

/**
 * Counts elapsed hours, so across a clock change the start can show another clock time: 24 hours
 * that span the spring change start an hour earlier by the clock.
 */
const lastHours =
  (count: number): GetRange =>
  (now) => ({ start: subHours(now, count), end: now });

/**
 * On 12 March, 1 gives 11 March from 00:00 to 23:59:59.999. With 0 the end usually still lies
 * ahead.
 */
const singleDay =
  (daysAgo: number): GetRange =>
  (now) => ({ start: startOfDay(subDays(now, daysAgo)), end: endOfDay(subDays(now, daysAgo)) });

/** Today and the given number of days before it. */
const daysBack =
  (count: number): GetRange =>
  (now) => ({ start: startOfDay(subDays(now, count)), end: endOfDay(now) });

/** From Sunday to Saturday. */
const week =
  (weeksAgo: number): GetRange =>
  (now) => ({ start: startOfWeek(subWeeks(now, weeksAgo)), end: endOfWeek(subWeeks(now, weeksAgo)) });

/**
 * Going back a month from a longer one stops at the shorter month's last day: from 31 March it
 * reaches 28 February (or 29), so "last month" never slips back into March.
 */
const month =
  (monthsAgo: number): GetRange =>
  (now) => ({ start: startOfMonth(subMonths(now, monthsAgo)), end: endOfMonth(subMonths(now, monthsAgo)) });

const times = ({ start, end }: DateRange) => getDateRangeString(start, end, { onlyShow: 'time' });
/**
 * Names the days as well. Over 24 hours both clock times are alike, and "10:00 am - 10:00 am"
 * would say nothing.
 */
const moments = ({ start, end }: DateRange) => getDateRangeString(start, end);
const days = ({ start, end }: DateRange) => getDateRangeString(start, end, { onlyShow: 'date' });
/**
 * Reads the start alone, so it suits only ranges within a single day.
 */
const weekday = ({ start }: DateRange) => format(start, 'EEEE, MMM dd');

interface PresetTab {
  /** Route name. Coming back from these routes keeps the filters of lists. */
  name: 'TimeScreen' | 'DayScreen' | 'WeekScreen' | 'MonthScreen';
  title: string;
  /**
   * Tracked when a preset of this tab is submitted, not when the tab is opened.
   */
  event: string;
  presets: Preset[];
}

/**
 * The order here is the order on screen. The chosen preset is recognised by object identity, both
 * for its radio button and for its event, so these objects must be made once and passed on as they
 * are.
 */
export const PRESET_TABS: PresetTab[] = [
  {
    name: 'TimeScreen',
    title: 'time',
    event: 'AppV2: Date Picker- Tab-Time',
    presets: [
      { key: 'last 15 minutes', getRange: lastMinutes(15), describe: times },
      { key: 'last 30 minutes', getRange: lastMinutes(30), describe: times },
      { key: 'last 1 hour', getRange: lastHours(1), describe: times },
      { key: 'last 3 hours', getRange: lastHours(3), describe: times },
      { key: 'last 5 hours', getRange: lastHours(5), describe: times },
      { key: 'last 10 hours', getRange: lastHours(10), describe: times },
      { key: 'last 24 hours', getRange: lastHours(24), describe: moments },
    ],
  },
  {
    name: 'DayScreen',
    title: 'day',
    event: 'AppV2: Date Picker- Tab-Day',
    presets: [
      { key: 'Today', getRange: singleDay(0), describe: weekday },
      { key: 'Yesterday', getRange: singleDay(1), describe: weekday },
      { key: 'last 2 days', getRange: daysBack(1), describe: days },
      // These reach back by their whole number of days, so today comes on top.
      { key: 'last 5 days', getRange: daysBack(5), describe: days },
      { key: 'last 7 days', getRange: daysBack(7), describe: days },
    ],
  },
  {
    name: 'WeekScreen',
    title: 'week',
    event: 'AppV2: Date Picker- Tab-Week',
    presets: [
      { key: 'this week', getRange: week(0), describe: days },
      { key: 'last week', getRange: week(1), describe: days },
    ],
  },
  {
    name: 'MonthScreen',
    title: 'month',
    event: 'AppV2: Date Picker- Tab-Month',
    presets: [
      { key: 'last 30 days', getRange: daysBack(30), describe: days },
      { key: 'this month', getRange: month(0), describe: days },
      { key: 'last month', getRange: month(1), describe: days },
    ],
  },
];

/** What a preset submits, worked out at the moment of Submit. */
export function presetValue(
  preset: Preset,
  label: string,
  futureDisabled: boolean,
  now: Date,
): DateRangeValue {
  const { start, end } = preset.getRange(now);
  // Capping the end is enough, since each preset starts at or before the given moment and so can't
  // turn round. On 12 March at 10:00, "this month" ends then instead of on 31 March.
  return { startTime: +start, endTime: +(futureDisabled ? min([end, now]) : end), timeString: label };
}
