/*
 * Draws each sample result in five chart types without asking a server for it. Each pair of sample
 * and type gets a widget of its own, whose `SampleWidget` puts the sample into the store once the
 * widget's record is initialized. The samples cover long labels, values far apart, two groupings,
 * a single row and no row.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CatalogueSection } from '@/ui/catalogue/CatalogueSection';
import { Widget } from '../components/Widget';
import { useWidgetKey } from '../hooks/useWidgetKey';
import { setData } from '../state/actions';
import type { ChartType, WidgetResult } from '../types';

/**
 * The pair `['idle', 12]` becomes `{ mode: 'idle', hours: 12 }`. An empty list still gives the
 * fields and grouping, with an empty `output`.
 */
const byMode = (rows: [mode: string, hours: number][]): WidgetResult => ({
  fields: ['mode', 'hours'],
  titles: { hours: 'hours with the engine running' },
  group_by: ['mode'],
  output: rows.map(([mode, hours]) => ({ mode, hours })),
});

/**
 * The two groupings give 3 × 5 = 15 rows with repeatable hours: Pune and idle make 4 × 4 = 16, and
 * 16 % 11 = 5. `backhoe_eco` has 11 letters, so its hours are 0 in each depot.
 */
const SAMPLES: Record<string, WidgetResult> = {
  'Long labels': byMode([
    ['inside_peak_torque_range', 1_234_567],
    ['Sahyadri Roadlines and Cold Chain Carriers Private Limited, Pune and Nashik depots', 834_000],
    ['below_peak_torque_range', 410_500],
    ['idle', 12],
  ]),
  'Two groupings': {
    fields: ['depot', 'mode', 'hours'],
    group_by: ['depot', 'mode'],
    output: ['Pune', 'Nashik', 'Kolhapur'].flatMap((depot) =>
      ['idle', 'transit', 'backhoe_eco', 'backhoe_power', 'loader'].map((mode) => ({
        depot,
        mode,
        hours: (depot.length * mode.length) % 11,
      })),
    ),
  },
  'One row': byMode([['transit', 7.5]]),
  'No row': byMode([]),
};

const CHART_TYPES = ['pie', 'bar', 'line', 'composed', 'table'] as const;

/** Every visual with the results that are hard to draw. */
export function SampleWidgets() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {Object.entries(SAMPLES).map(([name, data]) => (
        <CatalogueSection key={name} title={name}>
          {CHART_TYPES.map((chartType) => (
            <SampleWidget
              key={chartType}
              widgetId={`catalogue/${name}/${chartType}`}
              {...{ chartType, data }}
            />
          ))}
        </CatalogueSection>
      ))}
    </ScrollView>
  );
}

function SampleWidget({
  widgetId,
  chartType,
  data,
}: {
  /**
   * Must differ for each sample and type, since it is the key of the record in the store.
   */
  widgetId: string;
  chartType: ChartType;
  data: WidgetResult;
}) {
  const dispatch = useDispatch();
  const isInitialized = useWidgetKey(widgetId, 'initialized');
  // Runs again when `isInitialized` turns true, so the data waits for the record. The samples are
  // module constants, so a redraw alone doesn't dispatch again.
  useEffect(() => {
    if (isInitialized) dispatch(setData(data, widgetId));
  }, [dispatch, isInitialized, data, widgetId]);
  return (
    <Widget config={{ widgetId, chartType, data, query: {}, percentOnLegend: true, nFormatMarker: true }} />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { padding: 10, width: '100%', maxWidth: 520, alignSelf: 'center' },
});
