/*
 * Draws a widget's result as bars. Result and query come from the store by widget id, go through
 * the translation and reach the chart as one data set list with its props.
 */
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import { useWidgetKey } from '@/features/shared/widgets/hooks/useWidgetKey';
import type { VisualProps, WidgetResult } from '@/features/shared/widgets/types';
import { Chart } from '@/ui/charts/Chart';
import { LIGHT_MARKER } from './lightMarker';
import { translateDataForBar } from './translateDataForCharts';

export function BarChart<Row extends object, Extra>({
  widgetId,
  chartProps,
  title,
}: VisualProps<Row, Extra>) {
  const data = useWidgetData<WidgetResult<Row>>({ widgetId }) ?? {};
  const query = useWidgetKey(widgetId, 'query');
  // The record's title wins over the prop unless it is null or undefined. It matters only for a
  // chart without configured series and with fewer than two groupings.
  const result = translateDataForBar(data, query, chartProps, useWidgetKey(widgetId, 'title') ?? title);
  return <Chart barData={result.data} marker={LIGHT_MARKER} {...result.chartProps} />;
}
