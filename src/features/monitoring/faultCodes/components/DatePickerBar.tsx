/*
 * Shows the period of the fault history and stores the one that is picked. The store holds `Date`
 * objects and the picker works with milliseconds, so times are converted on the way in and back
 * again on the way out.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { DatePickerButton } from '@/ui/datePicker/DatePickerButton';
import { useToday } from '@/ui/dates/useToday';
import { getLastWeek } from '../api/getVehicleDtcHistory';
import { setDtcHistoryTime } from '../state/actions';

export function DatePickerBar() {
  const dispatch = useDispatch();
  const today = useToday();
  // The last week is only shown here, not stored. Until a period is picked, `useFetchDtcHistory`
  // therefore finds none and passes undefined dates on with its request.
  const { startDate, endDate } = useStateAtPath('dtcs.dtcHistoryTime') ?? getLastWeek(today);
  return (
    <DatePickerButton
      time={{ startTime: startDate.getTime(), endTime: endDate.getTime() }}
      setTime={({ startTime, endTime }) =>
        dispatch(setDtcHistoryTime({ startDate: new Date(startTime), endDate: new Date(endTime) }))
      }
      timeEnabled
      containerStyle={styles.raised}
    />
  );
}

const styles = StyleSheet.create({ raised: { boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.12)' } });
