import { endOfDay, isSameDay, startOfDay, subDays } from 'date-fns';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';
import { getDateRangeString } from '@/ui/dates/standardDates';

export interface TankPeriod {
  startTime: number;
  endTime: number;
  /** Its name, once somebody has picked it. */
  timeString?: string;
  pickedAt?: number;
}

const getLastSevenDays = (now: number): TankPeriod => ({
  startTime: startOfDay(subDays(now, 7)).getTime(),
  endTime: endOfDay(now).getTime(),
});

/** Stands in the store until somebody picks a period. */
export const DEFAULT_PERIOD = getLastSevenDays(Date.now());

/** The app stays open over midnight, so the last seven days go on until a period is picked. */
export const getCurrentPeriod = (timing: TankPeriod | undefined, now: number): TankPeriod =>
  !timing || timing === DEFAULT_PERIOD ? getLastSevenDays(now) : timing;

export const asPicked = (period: DateRangeValue): TankPeriod => ({ ...period, pickedAt: Date.now() });

/** From the next day on, a picked period is named by its dates: "Today" would no longer be true. */
export function namePeriod({ timeString, pickedAt, startTime, endTime }: TankPeriod, now: number): string {
  if (!timeString) return 'Last 7 Days';
  return pickedAt && !isSameDay(pickedAt, now) ? getDateRangeString(startTime, endTime) : timeString;
}
