import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { ideviceActions } from '../state/ideviceSlice';
import { useLogsDevice } from './useLogsDevice';

/** Asks for the messages at the start, and anew for each filter and vehicle. */
export function useRawLogsRequest() {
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
}
