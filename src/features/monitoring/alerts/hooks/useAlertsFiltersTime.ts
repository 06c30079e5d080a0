import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { type AlertsTime, setAlertsFiltersTime, setDefaultAlertsTime } from '../state/actions';
import { getLastTwoDays } from '../state/alert';

/** The period of counts, log and export. Until one is picked, each visit ends it with the day of that visit. */
export function useAlertsFiltersTime() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) dispatch(setDefaultAlertsTime(getLastTwoDays()));
  }, [dispatch, isFocused]);
  return {
    alertsTime: useStateAtPath('alert.alertsTime'),
    setAlertsTime: (period: AlertsTime) => void dispatch(setAlertsFiltersTime(period)),
  };
}
