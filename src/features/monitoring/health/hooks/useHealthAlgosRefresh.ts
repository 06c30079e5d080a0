import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { getHealthAlgos } from '../state/healthAlgos';

const REFRESH_INTERVAL = 300_000;

/** Asks at every focus, and on a timer that runs on under the forecast's screen, which shows the same answer. */
export function useHealthAlgosRefresh(): void {
  const dispatch = useDispatch();
  const accId = useCurrentAccountIdInConfig();
  const vehicleId = useCurrentVehicleId();
  // Each new function is a new request.
  const refresh = useCallback(() => {
    if (vehicleId) dispatch(getHealthAlgos({ accId, vehicleId }));
  }, [dispatch, accId, vehicleId]);

  useFocusEffect(refresh);
  useEffect(() => {
    const timer = setInterval(refresh, REFRESH_INTERVAL);
    return () => clearInterval(timer);
  }, [refresh]);
}
