import { useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setWidgetFilters } from '@/features/shared/widgets/setWidgetFilters';
import { COUNTS_WIDGET, LOG_WIDGET } from '../list/widgetIds';
import { type AlertsTime, setAlertsFiltersTime } from '../state/actions';

/** The period of counts and log. */
export function useAlertsFiltersTime() {
  const store = useStore<AppState>();
  const setAlertsTime = (period: AlertsTime) => {
    const { startTime, endTime } = period;
    setWidgetFilters(store, LOG_WIDGET, { startTime, endTime });
    setWidgetFilters(store, COUNTS_WIDGET, { startTime, endTime });
    store.dispatch(setAlertsFiltersTime(period));
  };
  return { alertsTime: useStateAtPath('alert.alertsTime'), setAlertsTime };
}
