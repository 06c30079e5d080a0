import { endOfDay, format, startOfDay } from 'date-fns';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';
import { toDate } from '@/ui/dates/standardDates';

export interface NotificationParams {
  fromNotification?: boolean;
  /** Any instant of the day that is reported on. */
  startTime?: number | string;
  notificationId?: string | null;
}

/** The day that a notification opens the reports on. */
export function getNotifiedDay(params: NotificationParams | undefined): DateRangeValue | undefined {
  const day = params?.fromNotification ? toDate(params.startTime) : undefined;
  return (
    day && {
      startTime: startOfDay(day).getTime(),
      endTime: endOfDay(day).getTime(),
      timeString: format(day, 'dd-MMM-yyyy'),
    }
  );
}
