/*
 * Chooses what to draw for a widget from two keys of its record: the chart type and whether a
 * fetch is running. The props go unchanged to the chosen visual, so each visual has to accept the
 * same generic `VisualProps`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ActivityIndicator } from 'react-native-paper';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useWidgetKey } from '../hooks/useWidgetKey';
import type { ChartType, VisualProps } from '../types';
import { BarChart } from './visuals/BarChart';
import { CombinedChart } from './visuals/CombinedChart';
import { ComponentList } from './visuals/ComponentList';
import { LineChart } from './visuals/LineChart';
import { PieChart } from './visuals/PieChart';
import { Statistics } from './visuals/Statistics';
import { Table } from './visuals/Table';

type Visual = <Row extends object, Extra extends object>(props: VisualProps<Row, Extra>) => ReactNode;

/**
 * Partial on purpose: a chart type without an entry, such as the fallback `custom`, draws nothing.
 */
const VISUALS: Partial<Record<ChartType, Visual>> = {
  stat: Statistics,
  pie: PieChart,
  bar: BarChart,
  line: LineChart,
  composed: CombinedChart,
  table: Table,
  'component-list': ComponentList,
};

const CHARTS: readonly ChartType[] = ['pie', 'bar', 'line', 'composed'];

/** The visual of the record's chart type, or a spinner while the widget is fetched. */
export function QueryRenderer<Row extends object, Extra extends object>(props: VisualProps<Row, Extra>) {
  const styles = useStyles();
  const chartType = useWidgetKey(props.widgetId, 'chartType') ?? 'custom';
  const isFetching = useWidgetKey(props.widgetId, 'fetchingData');

  // A widget with a placeholder skips the spinner, so its visual stays mounted during a fetch. A
  // list depends on this, or loading a further page would take its rows off the screen.
  if (isFetching && !props.PlaceholderComponent) {
    // A raw widget gets `false` as its style, so its spinner adds no padding or background.
    return (
      <View style={!props.raw && [styles.loading, CHARTS.includes(chartType) && styles.chart]}>
        <ActivityIndicator size="small" />
      </View>
    );
  }
  const Chosen = VISUALS[chartType];
  return Chosen ? <Chosen {...props} /> : null;
}

const useStyles = makeThemedStyles(({ colors }) => ({
  loading: { flexGrow: 1, justifyContent: 'center', padding: 16, backgroundColor: colors.background },
  // About as high as the chart to come, so that the page doesn't jump.
  chart: { minHeight: 240, paddingTop: 50 },
}));
