import { StyleSheet, View } from 'react-native';
import { toLowerCase } from '@/i18n/letterCase';
import { Chart, type ChartProps } from '@/ui/charts/Chart';
import { Typography } from '@/ui/text/Typography';
import { type ChartPoint, labelOf } from '../chartTexts';
import { useChartSetting } from '../hooks/useChartSetting';

interface PointSet {
  label: string;
  color: string;
  points: readonly ChartPoint[];
}

interface LevelChartProps extends Pick<ChartProps, 'legendConfig' | 'yAxisLeftMax' | 'marker'> {
  level: PointSet;
  events: readonly PointSet[];
}

export const EVENT_COLORS = {
  filling: '#2185d0',
  theft: '#fb6f64',
  malfunction: '#DE6600',
  venting: '#FAB600',
};

/** A tank's level over the odometer, or over engine hours, with its events as dots. */
export function LevelChart({ level, events, ...look }: LevelChartProps) {
  const { t, units, countsHours } = useChartSetting();
  const { Distance } = units;
  const toDataSet = ({ label, color, points }: PointSet, isFilled = false) => ({
    label,
    values: countsHours
      ? points
      : points.map((point) => ({ ...point, x: Distance(point.x, { decimalPlaces: null }) })),
    config: { color, width: 1, isFilled },
  });
  return (
    <View testID="level-chart">
      <Chart
        lineData={{ dataSets: [toDataSet(level, true)] }}
        scatterData={{ dataSets: events.map((set) => toDataSet(set)) }}
        yAxisLeftMinMax
        yAxisLeftMin={0}
        extraStyles={styles.chart}
        {...look}
      />
      <Typography size={12} color="muted_text" style={styles.caption}>
        {countsHours
          ? `${labelOf(t, 'engine hours')} (EMS Aggregate)`
          : `${t('Odometer')} (${toLowerCase(t(Distance.unit.label ?? ''))}) (${t('GPS Aggregate')})`}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { marginTop: 5, paddingHorizontal: 0 },
  caption: { textAlign: 'center' },
});
