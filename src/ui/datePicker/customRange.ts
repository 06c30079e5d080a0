import { endOfDay, isSameDay, set, startOfDay, subDays } from 'date-fns';
import type { DateTimePickerProps } from '@/platform/dateTimePicker/types';
import { getDateRangeString } from '@/ui/dates/standardDates';
import { cutToNow, type DateRange } from './cutToNow';
import type { DateRangeValue, PassedTime } from './datePickerOptions';

/** A range that the user puts together: days and clock times are chosen apart. */
export interface CustomValues {
  startDate: Date;
  endDate: Date;
  startTime: Date;
  endTime: Date;
}

export type CustomField = keyof CustomValues;

interface RangeRules {
  timeEnabled: boolean;
  futureDisabled: boolean;
}

/** What the opener shows now, else the last seven days. A passed time of 0 counts as missing. */
export function initialSectionValues(passed: PassedTime | null | undefined, now: Date): CustomValues {
  const start = passed?.startTime ? new Date(passed.startTime) : undefined;
  const end = passed?.endTime ? new Date(passed.endTime) : undefined;
  return {
    startDate: start ?? startOfDay(subDays(now, 7)),
    endDate: end ?? now,
    startTime: start ?? startOfDay(now),
    endTime: end ?? endOfDay(now),
  };
}

export function initialTabValues(now: Date): CustomValues {
  const today = startOfDay(now);
  return { startDate: startOfDay(subDays(now, 7)), endDate: today, startTime: today, endTime: today };
}

/** Sets the clock fields, so that 10:00 stays 10:00 on the days when clocks change. */
const atClock = (day: Date, time: Date) =>
  set(day, {
    hours: time.getHours(),
    minutes: time.getMinutes(),
    seconds: time.getSeconds(),
    milliseconds: 0,
  });

type Dialog = Pick<DateTimePickerProps, 'mode' | 'value' | 'minimumDate' | 'maximumDate'>;

/** What the native dialog of a field opens on and lets choose. */
export function dialogFor(
  field: CustomField,
  values: CustomValues,
  { futureDisabled }: RangeRules,
  now: Date,
): Dialog {
  const { startDate, endDate } = values;
  const { start, end } = withTimes(values);
  const lastDay = futureDisabled ? endOfDay(now) : undefined;
  const dialogs: Record<CustomField, Dialog> = {
    startDate: { mode: 'date', value: startDate, maximumDate: lastDay },
    endDate: { mode: 'date', value: endDate, minimumDate: startOfDay(startDate), maximumDate: lastDay },
    startTime: { mode: 'time', value: start },
    endTime: {
      mode: 'time',
      value: end,
      // Clock times bound each other only within one day.
      minimumDate: isSameDay(startDate, endDate) ? start : undefined,
      maximumDate: futureDisabled && isSameDay(endDate, now) ? now : undefined,
    },
  };
  return dialogs[field];
}

/** Whether a picked start day lies after the end day; leftover clock times don't count. */
export const startsAfterEnd = (picked: Date, { endDate }: CustomValues) => startOfDay(picked) > endDate;

/** What the section under the tabs submits; nothing when it would end before it starts. */
export function sectionValue(values: CustomValues, rules: RangeRules, now: Date): DateRangeValue | undefined {
  const { timeEnabled, futureDisabled } = rules;
  const range = timeEnabled ? withTimes(values) : { start: values.startDate, end: endOfDay(values.endDate) };
  if (!timeEnabled && futureDisabled && range.end > now) range.end = values.endDate;
  // The label names what was chosen, before the future is cut off.
  const timeString = getDateRangeString(range.start, range.end, {
    onlyShow: timeEnabled ? undefined : 'date',
  });
  const possible = cutToNow(range, futureDisabled, now);
  return possible && { startTime: +possible.start, endTime: +possible.end, timeString };
}

/** What the custom tab submits. */
export function tabValue(values: CustomValues, rules: RangeRules, now: Date): DateRangeValue | undefined {
  const { timeEnabled, futureDisabled } = rules;
  const range = withTimes(values);
  if (!timeEnabled) range.end = endOfDay(values.endDate);
  const possible = cutToNow(range, futureDisabled, now);
  if (!possible) return undefined;
  const format = timeEnabled ? 'dd MMMM yyyy hh:mm a' : 'dd MMMM yyyy ';
  const timeString = getDateRangeString(range.start, possible.end, { format });
  return { startTime: +possible.start, endTime: +possible.end, timeString };
}

const withTimes = ({ startDate, endDate, startTime, endTime }: CustomValues): DateRange => ({
  start: atClock(startDate, startTime),
  end: atClock(endDate, endTime),
});
