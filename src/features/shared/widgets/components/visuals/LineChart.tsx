/*
 * Draws a widget's result as lines. Result and query are read from the store by widget id and
 * translated; the translated props follow the marker, so one given there replaces the default.
 */
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import { useWidgetKey } from '@/features/shared/widgets/hooks/useWidgetKey';
import type { VisualProps, WidgetResult } from '@/features/shared/widgets/types';
import { Chart } from '@/ui/charts/Chart';
import { LIGHT_MARKER } from './lightMarker';
import { translateDataForLine } from './translateDataForCharts';

export function LineChart<Row extends object, Extra>({ widgetId, chartProps }: VisualProps<Row, Extra>) {
  const data = useWidgetData<WidgetResult<Row>>({ widgetId }) ?? {};
  const query = useWidgetKey(widgetId, 'query');
  // The title comes from the record alone; when it is empty, the translation falls back to the
  // title of the plotted field.
  const result = translateDataForLine(data, query, chartProps, useWidgetKey(widgetId, 'title'));
  return <Chart lineData={result.data} marker={LIGHT_MARKER} {...result.chartProps} />;
}
