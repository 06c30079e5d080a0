import { subYears } from 'date-fns';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { ideviceActions } from '../state/ideviceSlice';

const YEARS = 10;

export function useAttachDetachLogs() {
  const dispatch = useDispatch();
  const vehicleId = useCurrentVehicleId();
  const stored = useStateAtPath('ideviceSlice.attachDetachLogs');

  useEffect(() => {
    // Without a vehicle the back end would tell of all.
    if (!vehicleId) return;
    const endTime = Date.now();
    const startTime = subYears(endTime, YEARS).getTime();
    dispatch(ideviceActions.getAttachDetachLogs({ vehicleIds: vehicleId, startTime, endTime }));
  }, [dispatch, vehicleId]);

  if (stored && stored.vehicleIds === vehicleId) return { logsList: stored.logs, loading: stored.loading };
  return { logsList: [], loading: Boolean(vehicleId) };
}
