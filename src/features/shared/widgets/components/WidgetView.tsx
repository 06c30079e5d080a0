import { useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useWidgetKey } from '../hooks/useWidgetKey';
import type { WidgetConfig } from '../types';
import { ERROR_HEIGHT, Error as ErrorPanel } from './Error';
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
  const bodyRef = useRef<ViewInstance>(null);
  const chartType = useWidgetKey(widgetId, 'chartType') ?? config.chartType;
  const hasFailed = Boolean(useWidgetKey(widgetId, 'error'));
  const visual = config.query && <QueryRenderer {...config} widgetId={widgetId} />;

  if (config.raw) return visual && <View style={config.containerStyle}>{visual}</View>;
  return (
    <>
      <View style={styles.header}>
        <View style={styles.title}>{chartType !== 'component-list' && <TitleBar {...config} />}</View>
        {config.menuEnabled && chartType !== 'composed' && (
          <MenuContiner widgetId={widgetId} viewShotRef={bodyRef} chartType={chartType} />
        )}
      </View>
      <View
        ref={bodyRef}
        collapsable={false}
        style={
          config.chartType === 'component-list' ? styles.list : [styles.body, hasFailed && styles.failed]
        }
      >
        {visual}
        <ErrorPanel widgetId={widgetId} anotherWidgetRefreshId={config.anotherWidgetRefreshId} />
      </View>
    </>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  header: { flexDirection: 'row', alignItems: 'flex-start' },
  title: { flex: 1 },
  body: { backgroundColor: colors.white },
  list: { flex: 1, backgroundColor: colors.greySearchColor },
  // Just as high as the panel: no edge of an old chart looks out from under it.
  failed: { height: ERROR_HEIGHT, overflow: 'hidden' },
}));
