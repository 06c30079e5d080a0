import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { ideviceActions } from '../state/ideviceSlice';

export function useRawLogsTime() {
  const dispatch = useDispatch();
  return {
    rawLogsTime: useStateAtPath('ideviceSlice.logs.filters.timeRange'),
    setRawLogsTime: ({ startDate: start, endDate: end }: { startDate: Date; endDate: Date }) =>
      dispatch(ideviceActions.setFiltersForLogs({ timeRange: { start, end, isPicked: true } })),
  };
}
