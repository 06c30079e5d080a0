import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useLogsDevice } from '@/features/monitoring/devices/hooks/useLogsDevice';
import { useRawLogsTime } from '@/features/monitoring/devices/hooks/useRawLogsTime';
import { ideviceActions } from '@/features/monitoring/devices/state/ideviceSlice';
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

function FiltersBar() {
  const dispatch = useDispatch();
  const vehicleId = useCurrentVehicleId();
  const { imei } = useLogsDevice();
  const filters = useStateAtPath('ideviceSlice.logs.filters');
  const from = filters?.timeRange.start.getTime();
  const until = filters?.timeRange.end.getTime();
  const types = filters?.messageType?.value;
  const psize = filters?.psize.value ?? 100;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another vehicle asks anew, also for a picked device
  useEffect(() => {
    if (imei && from && until)
      dispatch(ideviceActions.getIdeviceRawLogs({ imei, from, until, types, psize }));
  }, [dispatch, imei, from, until, types, psize, vehicleId]);

  return (
    <View style={styles.boxes}>
      <DeviceFilterBar />
      <MessageTypeFilterBar />
      <ShowFilterBar />
    </View>
  );
}

export function Filters() {
  return (
    <>
      <DatePickerBar />
      <FiltersBar />
    </>
  );
}

const styles = StyleSheet.create({ boxes: { gap: 4, paddingTop: 6, paddingHorizontal: 12 } });
