/*
 * Draws bars and lines from the widget's result together with rows that another part of the store
 * holds. Depending on `reduxConfig.chartType`, those rows either join the widget's output before
 * translation or become a separate scatter set.
 */
import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { getAtPath } from '@/core/store/path';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import { useWidgetKey } from '@/features/shared/widgets/hooks/useWidgetKey';
import type { VisualProps, WidgetResult } from '@/features/shared/widgets/types';
import { Chart } from '@/ui/charts/Chart';
import { getWidgetLikeData } from './getWidgetLikeData';
import { NoData } from './NoData';
import { translateDataForComposed } from './translateDataForCharts';

/** Several series in one chart, and over them rows from elsewhere in the store. */
export function CombinedChart<Row extends object, Extra>({
  widgetId,
  chartProps,
  legend,
  reduxConfig = {},
}: VisualProps<Row, Extra>) {
  const data = useWidgetData<WidgetResult<Row>>({ widgetId }) ?? {};
  const query = useWidgetKey(widgetId, 'query');
  const stored = useSelector((state: AppState) => getAtPath(state, reduxConfig.dataKey ?? ''));

  const { output = [] } = data;
  // Stored rows count only once the widget has rows of its own, so they never make a chart by
  // themselves.
  const extra = Array.isArray(stored) && output.length > 0 ? getWidgetLikeData(stored, reduxConfig) : [];
  // With 3 own rows and 2 stored ones, "line" or "bar" translates 5 rows, while "scatter"
  // translates 3 and hands the other 2 to `getScatterConfig`.
  const joinsRows = reduxConfig.chartType === 'line' || reduxConfig.chartType === 'bar';
  // Rows that join the widget's own are named like them by the configuration.
  const joined = joinsRows ? { ...data, output: [...output, ...(extra as Row[])] } : data;
  const scatterData =
    reduxConfig.chartType === 'scatter' && extra.length > 0
      ? reduxConfig.getScatterConfig?.(extra)
      : undefined;

  const { barData, lineData, ...result } = translateDataForComposed(joined, query, chartProps);
  // Scatter points do not count here: without a bar or a line to draw, the message appears.
  if (!barData && !lineData) return <NoData />;
  return (
    <Chart
      {...{ barData, lineData, scatterData }}
      legend={{ textSize: 12, custom: legend }}
      {...result.chartProps}
    />
  );
}
