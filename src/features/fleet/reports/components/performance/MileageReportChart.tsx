import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useImperialUnits } from '@/core/units/accountUnits';
import { useMileageChartData } from '@/features/fleet/reports/hooks/useMileageChartData';
import {
  barDataConfig,
  getLegend,
  getMeasure,
  lineDataConfig,
  showMeasure,
} from '@/features/fleet/reports/mileageChart';
import { Chart } from '@/ui/charts/Chart';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { StatRow } from '../StatRow';

const MARKER = { markerColor: '#212121', textColor: '#fff', textSize: 15 };

/** The days of the vehicle in focus against their mean, under the totals of the period. */
export function MileageReportChart() {
  const { colors } = useAppTheme();
  const isLoading = useStateAtPath('vehicle.mileageReport.loading');
  const distanceCaption = useImperialUnits() ? 'Miles' : 'Distance';
  const { facts, chart } = useMileageChartData();
  if (isLoading) return <ActivityIndicator size="small" color={colors.primary} style={styles.waiting} />;

  const { fuel, efficiencySymbol, formatter } = facts;
  const isElectric = fuel.energy === 'electricity';
  const isByHour = fuel.measure === 'perHour';
  const measure = getMeasure(facts);
  return (
    <View testID="mileage-report" style={styles.report}>
      <StatRow
        isTinted
        stats={[
          isByHour
            ? ['total engine hours', formatter.getHoursString(chart.totalEngineHours, true)]
            : ['total distance', formatter.getDistance(chart.totalDistance, true)],
          [isElectric ? 'energy usaged' : 'fuel consumed', fuel.getFuel(chart.fuelConsumed)],
          [`mean ${measure}`, showMeasure(chart.mean, facts)],
        ]}
      />
      <Chart
        barData={barDataConfig(chart, facts)}
        lineData={lineDataConfig(chart, facts)}
        drawOrder={['bar', 'line']}
        xAxis={chart.xAxisValues}
        xAxisText="Day"
        yAxisText={isElectric ? `${measure}(${efficiencySymbol})` : measure}
        yAxisTextRight={isByHour ? 'Engine Hours' : distanceCaption}
        legend={{ textSize: 11, custom: getLegend(facts) }}
        marker={MARKER}
        extraStyles={styles.chart}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { height: 300 },
  report: { gap: 12 },
  chart: { marginHorizontal: -8, paddingHorizontal: 0 },
});
