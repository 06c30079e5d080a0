import { ActivityIndicator, StyleSheet } from 'react-native';
import { useImperialUnits } from '@/core/units/accountUnits';
import { useUnits } from '@/core/units/UnitsProvider';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { getChartXAxis, getModeChartData } from '@/features/fleet/reports/modeFigures';
import type { PerformanceFilters } from '@/features/fleet/reports/types';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import { Chart } from '@/ui/charts/Chart';
import { Title } from '@/ui/controls/Title';
import { WidgetContainer } from '@/ui/controls/WidgetContainer';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { ModewiseDataTable } from './ModewiseDataTable';
import { NoModeData } from './NoModeData';
import { MODE_EFFICIENCY } from './widgets';

const { widgetId, title } = MODE_EFFICIENCY;

/** What a backhoe loader burns in an hour in each of its modes, as bars and as a table. */
export function ModewiseFuelEfficiencyChart({ filters }: { filters: PerformanceFilters }) {
  const { colors } = useAppTheme();
  const { getMileage } = useVehicleFuel({ vehicleId: filters.currentVehicleId });
  const { Fuel } = useUnits();
  const volume = useImperialUnits() ? 'Gallon' : 'Litre';
  // Only an answer can say that there is no data; until it comes, a spinner turns.
  const answer = useWidgetData({ widgetId });
  const row = answer?.output?.[0] ?? {};
  const showEmptyText = Object.keys(row).length === 0;

  return (
    <>
      <WidgetContainer containerStyle={styles.frame}>
        <Title>{title}</Title>
        <Widget config={MODE_EFFICIENCY} filters={filters}>
          {!answer ? (
            <ActivityIndicator color={colors.primary} style={styles.waiting} />
          ) : showEmptyText ? (
            <NoModeData />
          ) : (
            <Chart
              {...getModeChartData(row, getMileage, Fuel)}
              chartHeight={250}
              xAxis={getChartXAxis()}
              yAxisText={`${volume} per hour`}
              legend={{ enabled: false }}
              canZoom={false}
              extraStyles={styles.chart}
            />
          )}
        </Widget>
      </WidgetContainer>
      {answer && <ModewiseDataTable data={row} showEmptyText={showEmptyText} />}
    </>
  );
}

const styles = StyleSheet.create({
  frame: { marginTop: 5 },
  waiting: { height: 200 },
  chart: { marginHorizontal: -8, paddingHorizontal: 0 },
});
