import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { getHealthAlgos } from '../state/healthAlgos';

const REFRESH_INTERVAL = 300_000;

/** Keeps the battery temperatures fresh while the caller's screen is in front, and no longer. */
export function useHealthAlgosRefresh({ fetchesOnFocus = true } = {}): void {
  const dispatch = useDispatch();
  const accId = useCurrentAccountIdInConfig();
  const vehicleId = useCurrentVehicleId();

  useFocusEffect(
    // Each new function is a new request.
    useCallback(() => {
      if (!vehicleId) return;
      const refresh = () => dispatch(getHealthAlgos({ accId, vehicleId }));
      if (fetchesOnFocus) refresh();
      const timer = setInterval(refresh, REFRESH_INTERVAL);
      return () => clearInterval(timer);
    }, [dispatch, accId, vehicleId, fetchesOnFocus]),
  );
}
