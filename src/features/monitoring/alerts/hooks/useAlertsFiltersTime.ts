import { useFocusEffect } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { type AlertsTime, setAlertsFiltersTime, setDefaultAlertsTime } from '../state/actions';
import { getLastTwoDays } from '../state/alert';

/** The period of counts, log and export. Until one is picked, each visit ends it with the day of that visit. */
export function useAlertsFiltersTime() {
  const dispatch = useDispatch();
  useFocusEffect(() => void dispatch(setDefaultAlertsTime(getLastTwoDays())));
  return {
    alertsTime: useStateAtPath('alert.alertsTime'),
    setAlertsTime: (period: AlertsTime) => void dispatch(setAlertsFiltersTime(period)),
  };
}
