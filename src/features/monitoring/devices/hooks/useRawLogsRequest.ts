import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useVisitCount } from '@/core/shared/useVisitCount';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { ideviceActions, lastSevenDays } from '../state/ideviceSlice';
import { useLogsDevice } from './useLogsDevice';

/**
 * Asks for the messages at the start, and anew for each filter and vehicle. Where nobody has picked a period, also at
 * each visit: without the newest messages, a working tracker would look dead.
 */
export function useRawLogsRequest() {
  const dispatch = useDispatch();
  const vehicleId = useCurrentVehicleId();
  const { imei } = useLogsDevice();
  const filters = useStateAtPath('ideviceSlice.logs.filters');
  const picked = filters?.timeRange.isPicked && filters.timeRange;
  const visits = useVisitCount();
  const period = picked || visits;
  const types = filters?.messageType?.value;
  const psize = filters?.psize.value ?? 100;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a visit is an event, as is another vehicle, also for a picked device
  useEffect(() => {
    if (!imei) return;
    const timeRange = picked || lastSevenDays();
    if (!picked) dispatch(ideviceActions.setFiltersForLogs({ timeRange }));
    const { start, end } = timeRange;
    dispatch(
      ideviceActions.getIdeviceRawLogs({ imei, from: start.getTime(), until: end.getTime(), types, psize }),
    );
  }, [dispatch, imei, period, types, psize, vehicleId]);
}
