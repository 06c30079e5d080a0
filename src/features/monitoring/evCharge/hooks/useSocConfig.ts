import { subDays } from 'date-fns';
import { useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useVisitCount } from '@/core/shared/useVisitCount';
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
import { setSocKeyValue } from '../state/soc';

const CHARGED = 'ev_charged';

export function getLastSevenDays() {
  const end = new Date();
  return { start: subDays(end, 7), end };
}

/**
 * Loads the chart and the charging sessions, and again whenever one of the tab's settings changes. While no period is
 * picked it also loads them at each visit, since the vehicle may have charged meanwhile.
 */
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
  const picked = timeRange?.isPicked && timeRange;
  const visits = useVisitCount(Boolean(useStateAtPath('alert.alertLogs.results.logs.length')));
  const period = picked || visits;
  // The chart mounts a step after the tab, and only then does its record hold the query.
  const hasChart = useWidgetKey(SOC_CHART_WIDGET_ID, 'initialized');

  // Before the first frame, which would show the chart of the vehicle before.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a visit and a flip of `reload` are events
  useLayoutEffect(() => {
    if (!vehicleId || !hasChart) return;
    const selectedTimeRange = picked || getLastSevenDays();
    if (!picked) dispatch(setSocKeyValue('timeRange', selectedTimeRange));
    const { start, end } = selectedTimeRange;
    const chartFilters = { startTime: start.getTime(), endTime: end.getTime(), vehicleId, xAxisType };
    dispatch(getData(chartFilters, SOC_CHART_WIDGET_ID, { filterChanged: true }, group_by));
    dispatch(setAllFilters(chartFilters, SOC_CHART_WIDGET_ID));

    // The log's worker reads filters and types from the store.
    const vehicleFilter = [{ value: vehicleId }];
    dispatch(setAlertFilters({ vehicleFilter, selectedTimeRange: { start, end }, ignore, verified }));
    dispatch(setSelectedLabel(CHARGED));
    dispatch(setAlertTypes({ [CHARGED]: [CHARGED] }));
    dispatch(getAlertLogs());
  }, [dispatch, hasChart, vehicleId, period, xAxisType, group_by, ignore, verified, reload]);
}
