import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { DatePickerButton } from '@/ui/datePicker/DatePickerButton';
import { setDtcHistoryTime } from '../state/actions';

export function DatePickerBar() {
  const dispatch = useDispatch();
  const period = useStateAtPath('dtcs.dtcHistoryTime');
  return (
    <DatePickerButton
      time={{ startTime: period?.startDate.getTime(), endTime: period?.endDate.getTime() }}
      setTime={({ startTime, endTime }) =>
        dispatch(setDtcHistoryTime({ startDate: new Date(startTime), endDate: new Date(endTime) }))
      }
      timeEnabled
      containerStyle={styles.raised}
    />
  );
}

const styles = StyleSheet.create({ raised: { boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.12)' } });
