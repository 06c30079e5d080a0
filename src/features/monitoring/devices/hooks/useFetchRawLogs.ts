import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { ideviceActions, lastSevenDays } from '../state/ideviceSlice';
import { useLogsDevice } from './useLogsDevice';

/** Fetches the device's messages by the filters; up to this moment, unless somebody has picked a period. */
export function useFetchRawLogs(): () => void {
  const dispatch = useDispatch();
  const { imei } = useLogsDevice();
  const filters = useStateAtPath('ideviceSlice.logs.filters');

  return () => {
    if (!imei) return;
    const timeRange = filters?.timeRange.isPicked ? filters.timeRange : lastSevenDays();
    dispatch(ideviceActions.setFiltersForLogs({ timeRange }));
    dispatch(
      ideviceActions.getIdeviceRawLogs({
        imei,
        from: timeRange.start.getTime(),
        until: timeRange.end.getTime(),
        types: filters?.messageType?.value,
        psize: filters?.psize.value ?? 100,
      }),
    );
  };
}
