import { endOfToday, isToday, startOfToday, subDays } from 'date-fns';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';
import { getDateRangeString } from '@/ui/dates/standardDates';

export interface TankPeriod {
  startTime: number;
  endTime: number;
  /** Its name, once somebody has picked it. */
  timeString?: string;
  pickedAt?: number;
}

const getLastSevenDays = (): TankPeriod => ({
  startTime: subDays(startOfToday(), 7).getTime(),
  endTime: endOfToday().getTime(),
});

/** Stands in the store until somebody picks a period. */
export const DEFAULT_PERIOD = getLastSevenDays();

/** The app stays open over midnight, so that the last seven days go on until a period is picked. */
export const getCurrentPeriod = (timing: TankPeriod | undefined): TankPeriod =>
  !timing || timing === DEFAULT_PERIOD ? getLastSevenDays() : timing;

export const asPicked = (period: DateRangeValue): TankPeriod => ({ ...period, pickedAt: Date.now() });

/** A picked "Today" is no longer today on the day after: then the dates are told. */
export function namePeriod({ timeString, pickedAt, startTime, endTime }: TankPeriod): string {
  if (!timeString) return 'Last 7 Days';
  return pickedAt && !isToday(pickedAt) ? getDateRangeString(startTime, endTime) : timeString;
}
