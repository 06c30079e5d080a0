import { subYears } from 'date-fns';
import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { ideviceActions } from '../state/ideviceSlice';

const YEARS = 10;

export function useAttachDetachLogs() {
  const dispatch = useDispatch();
  const vehicleId = useCurrentVehicleId();
  const stored = useStateAtPath('ideviceSlice.attachDetachLogs');

  const load = useCallback(() => {
    // Without a vehicle the back end would tell of all.
    if (!vehicleId) return;
    const endTime = Date.now();
    const startTime = subYears(endTime, YEARS).getTime();
    dispatch(ideviceActions.getAttachDetachLogs({ vehicleIds: vehicleId, startTime, endTime }));
  }, [dispatch, vehicleId]);
  useEffect(load, [load]);

  const own = stored?.vehicleIds === vehicleId ? stored : undefined;
  return {
    logsList: own?.logs ?? [],
    loading: own?.loading ?? Boolean(vehicleId),
    /** Given after a failed request only. */
    tryAgain: own?.hasFailed ? load : undefined,
  };
}
