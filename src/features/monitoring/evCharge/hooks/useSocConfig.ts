import { useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import {
  getAlertLogs,
  setAlertFilters,
  setAlertTypes,
  setSelectedLabel,
} from '@/features/monitoring/alerts/state/actions';
import { useWidgetKey } from '@/features/shared/widgets/hooks/useWidgetKey';
import { getData, setAllFilters } from '@/features/shared/widgets/state/actions';
import { SOC_CHART_WIDGET_ID } from '../socConfig';

const CHARGED = 'ev_charged';

/** Loads the chart and the charging sessions, again whenever one of the tab's settings changes. */
export function useSocConfig(): void {
  const dispatch = useDispatch();
  const vehicleId = useCurrentVehicleId();
  const {
    timeRange,
    xAxisType,
    group_by,
    ignore = false,
    verified = false,
    reload,
  } = useStateAtPath('soc') ?? {};
  const startTime = timeRange?.start.getTime();
  const endTime = timeRange?.end.getTime();
  // The chart mounts a step after the tab, and only then does its record hold the query.
  const hasChart = useWidgetKey(SOC_CHART_WIDGET_ID, 'initialized');

  // Before the first frame, which would show the chart of the vehicle before.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a flip of `reload` is an event
  useLayoutEffect(() => {
    if (!vehicleId || !startTime || !endTime || !hasChart) return;
    const chartFilters = { startTime, endTime, vehicleId, xAxisType };
    dispatch(getData(chartFilters, SOC_CHART_WIDGET_ID, { filterChanged: true }, group_by));
    dispatch(setAllFilters(chartFilters, SOC_CHART_WIDGET_ID));

    // The log's worker reads filters and types from the store.
    const selectedTimeRange = { start: new Date(startTime), end: new Date(endTime) };
    dispatch(setAlertFilters({ vehicleFilter: [{ value: vehicleId }], selectedTimeRange, ignore, verified }));
    dispatch(setSelectedLabel(CHARGED));
    dispatch(setAlertTypes({ [CHARGED]: [CHARGED] }));
    dispatch(getAlertLogs());
  }, [dispatch, hasChart, vehicleId, startTime, endTime, xAxisType, group_by, ignore, verified, reload]);
}
