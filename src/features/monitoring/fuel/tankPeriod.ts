import { endOfToday, startOfToday, subDays } from 'date-fns';

export interface TankPeriod {
  startTime: number;
  endTime: number;
  /** Its name, once somebody has picked it. */
  timeString?: string;
}

/** Today and the seven days before, as of the app's start. */
export const DEFAULT_PERIOD: TankPeriod = {
  startTime: subDays(startOfToday(), 7).getTime(),
  endTime: endOfToday().getTime(),
};
export const DEFAULT_PERIOD_NAME = 'Last 7 Days';
