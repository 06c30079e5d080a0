/*
 * Lays out a widget that has no children of its own: a header with title and menu, and under it
 * the visual that the query calls for. A raw widget skips all of that and gets a bare container.
 */
import { useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useWidgetKey } from '../hooks/useWidgetKey';
import type { WidgetConfig } from '../types';
import { Error as ErrorPanel } from './Error';
import { MenuContiner } from './MenuContiner';
import { QueryRenderer } from './QueryRenderer';
import { TitleBar } from './TitleBar';

interface Props<Row, Shown, Extra> {
  config: WidgetConfig<Row, Shown, Extra>;
  widgetId: string;
}

/** Header and menu follow the chart type of the record, which the menu changes; the body keeps that of the configuration. */
export function WidgetView<Row, Shown extends object, Extra extends object>({
  config,
  widgetId,
}: Props<Row, Shown, Extra>) {
  const styles = useStyles();
  // The menu receives this ref as its `viewShotRef`. The body sets `collapsable` to false so that
  // Android keeps a native view behind the ref.
  const bodyRef = useRef<ViewInstance>(null);
  const chartType = useWidgetKey(widgetId, 'chartType') ?? config.chartType;
  // Taken from the configuration, so a chart type picked in the menu never switches the body
  // between list and panel layout.
  const isList = config.chartType === 'component-list';
  const visual = config.query && <QueryRenderer {...config} widgetId={widgetId} />;

  // Stays below the hooks, which must run in the same order on each render. Without a query a raw
  // widget draws nothing.
  if (config.raw) return visual && <View style={config.containerStyle}>{visual}</View>;
  return (
    <>
      <View style={styles.header}>
        <View style={styles.title}>{chartType !== 'component-list' && <TitleBar {...config} />}</View>
        {config.menuEnabled && chartType !== 'composed' && (
          <MenuContiner widgetId={widgetId} viewShotRef={bodyRef} chartType={chartType} />
        )}
      </View>
      <View ref={bodyRef} collapsable={false} style={isList ? styles.list : styles.body}>
        <ErrorPanel widgetId={widgetId} anotherWidgetRefreshId={config.anotherWidgetRefreshId}>
          {!isList && visual}
        </ErrorPanel>
        {/* A page that fails takes none of the rows before it. */}
        {isList && visual}
      </View>
    </>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  header: { flexDirection: 'row', alignItems: 'flex-start' },
  title: { flex: 1 },
  body: { backgroundColor: colors.white },
  list: { flex: 1, backgroundColor: colors.greySearchColor },
}));
