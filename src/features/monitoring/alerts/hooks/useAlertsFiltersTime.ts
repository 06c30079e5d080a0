import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useToday } from '@/ui/dates/useToday';
import { type AlertsTime, setAlertsFiltersTime, setDefaultAlertsTime } from '../state/actions';
import { getLastTwoDays } from '../state/alert';

/** The period of counts, log and export. Until one is picked, it ends with today. */
export function useAlertsFiltersTime() {
  const dispatch = useDispatch();
  const today = useToday();
  useEffect(() => void dispatch(setDefaultAlertsTime(getLastTwoDays(today))), [dispatch, today]);
  return {
    alertsTime: useStateAtPath('alert.alertsTime'),
    setAlertsTime: (period: AlertsTime) => void dispatch(setAlertsFiltersTime(period)),
  };
}
