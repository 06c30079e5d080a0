/*
 * Reads the chosen report period from the store and returns it with a setter that dispatches the
 * new one. Without a period in the store it throws, so callers never handle a missing one.
 */
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setTime } from '@/features/appUtils/state/reportType';
import type { DateRangeValue } from '@/ui/date-picker/datePickerOptions';

/** The period that all reports and their exports share. */
export function useReportsFilters() {
  const dispatch = useDispatch();
  const reportsTime = useStateAtPath('reportType.time');
  if (!reportsTime) throw new Error('The reports need the module of the app utilities.');
  return { reportsTime, setReportsTime: (time: DateRangeValue) => void dispatch(setTime(time)) };
}
