import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { getHealthAlgos } from '../state/healthAlgos';

const REFRESH_INTERVAL = 300_000;

/** Keeps the battery temperatures fresh while the caller's screen is in front, and no longer. Gives the function that fetches them. */
export function useHealthAlgosRefresh({ fetchesOnFocus = true } = {}): () => void {
  const dispatch = useDispatch();
  const accId = useCurrentAccountIdInConfig();
  const vehicleId = useCurrentVehicleId();
  const refresh = useCallback(() => {
    if (vehicleId) dispatch(getHealthAlgos({ accId, vehicleId }));
  }, [dispatch, accId, vehicleId]);

  useFocusEffect(
    useCallback(() => {
      if (fetchesOnFocus) refresh();
      const timer = setInterval(refresh, REFRESH_INTERVAL);
      return () => clearInterval(timer);
    }, [refresh, fetchesOnFocus]),
  );
  return refresh;
}
