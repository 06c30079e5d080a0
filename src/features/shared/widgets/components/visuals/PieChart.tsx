/*
 * Draws a widget's result as one or more donut charts, each on a page with its own legend. The
 * translation splits the result into pies, and the number of pies decides whether the pages need a
 * swiper.
 */
import { StyleSheet, View } from 'react-native';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import { useWidgetKey } from '@/features/shared/widgets/hooks/useWidgetKey';
import type { VisualProps } from '@/features/shared/widgets/types';
import { ChartLegend } from '@/ui/charts/ChartLegend';
import { DonutChart } from '@/ui/charts/DonutChart';
import { Swiper } from '@/ui/charts/Swiper';
import { Typography } from '@/ui/text/Typography';
import { nameGroup } from './cells';
import { NoData } from './NoData';
import { type Pie, translateDataForPie } from './translateDataForPie';

export function PieChart<Row, Extra>(props: VisualProps<Row, Extra>) {
  const { widgetId, sliceSpace } = props;
  const data = useWidgetData({ widgetId });
  const query = useWidgetKey(widgetId, 'query');
  const { data: pies } = translateDataForPie(data, query, props);
  // A missing or non-finite value becomes undefined, so no gap is passed on; 0 is kept.
  const gap = Number.isFinite(sliceSpace) ? sliceSpace : undefined;
  const pages = pies.map((pie) => <PiePage key={pie.key ?? ''} pie={pie} gap={gap} />);
  // Two or more pies can be swiped, a single one stands alone, and none gives the message.
  return pages.length > 1 ? <Swiper height={300}>{pages}</Swiper> : (pages[0] ?? <NoData />);
}

/**
 * Labels and legend colours are matched by index, so both lists must keep the same order. A pie
 * without a key has no title, while a key with nothing to show is titled "--". A pie without
 * slices keeps its title above the message.
 */
function PiePage({ pie: { key, labels, legendColors, slices }, gap }: { pie: Pie; gap?: number }) {
  const entries = labels.map((label, index) => ({ label, color: legendColors[index] }));
  return (
    <View style={styles.page}>
      {key !== undefined && (
        <Typography toUpper semiBold style={styles.title}>
          {nameGroup(key)}
        </Typography>
      )}
      {slices.length > 0 ? (
        <>
          <ChartLegend entries={entries} textSize={10} form="square" isCentred />
          <DonutChart slices={slices} gap={gap} />
        </>
      ) : (
        <NoData />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 10, paddingVertical: 6 },
  title: { marginBottom: 6, textAlign: 'center' },
});
