import { StyleSheet, View } from 'react-native';
import { useRawLogsTime } from '@/features/monitoring/devices/hooks/useRawLogsTime';
import { DatePickerButton } from '@/ui/datePicker/DatePickerButton';
import { DeviceFilterBar, MessageTypeFilterBar, ShowFilterBar } from './FilterBoxes';

function DatePickerBar() {
  const { rawLogsTime, setRawLogsTime } = useRawLogsTime();
  return (
    <DatePickerButton
      timeEnabled
      time={{ startTime: rawLogsTime?.start.getTime(), endTime: rawLogsTime?.end.getTime() }}
      setTime={({ startTime, endTime }) =>
        setRawLogsTime({ startDate: new Date(startTime), endDate: new Date(endTime) })
      }
    />
  );
}

export function Filters() {
  return (
    <>
      <DatePickerBar />
      <View style={styles.boxes}>
        <DeviceFilterBar />
        <MessageTypeFilterBar />
        <ShowFilterBar />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ boxes: { gap: 4, paddingTop: 6, paddingHorizontal: 12 } });
