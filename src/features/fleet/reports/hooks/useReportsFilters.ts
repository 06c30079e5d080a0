import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setTime } from '@/features/services/uiState/state/reportType';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';

/** The period that all reports and their exports share. */
export function useReportsFilters() {
  const dispatch = useDispatch();
  const reportsTime = useStateAtPath('reportType.time');
  if (!reportsTime) throw new Error('The reports need the module of the app utilities.');
  return { reportsTime, setReportsTime: (time: DateRangeValue) => void dispatch(setTime(time)) };
}
