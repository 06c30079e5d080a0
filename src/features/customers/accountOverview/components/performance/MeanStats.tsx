/*
 * Adds two figures about a whole account to a card: the average mileage and how many vehicles do
 * better than it. The config goes both to the Widget, along with the filters, and to
 * useWidgetData, which reads the answer here. The rows are then completed and averaged on the
 * device, and until there is an answer a placeholder stands in for both figures.
 */
import { StyleSheet, View } from 'react-native';
import { useVehicleFuel } from '@/core/units/useVehicleFuel';
import { useMeasure } from '@/features/customers/accountOverview/hooks/useMeasure';
import { useOverviewFilters } from '@/features/customers/accountOverview/hooks/useOverviewFilters';
import type { Period } from '@/features/customers/accountOverview/periods';
import {
  getAvgAndAboveValues,
  getAvgMileageConfig,
  type VehicleMileage,
} from '@/features/customers/accountOverview/queries/performance';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import type { WidgetResult } from '@/features/shared/widgets/types';
import { Typography } from '@/ui/text/Typography';
import { FigurePlaceholder } from '../FigurePlaceholder';

/** Over all of the account's vehicles that were driven in the period, whichever specification the card shows. */
export function MeanStats({ time }: { time: Period }) {
  const filters = useOverviewFilters(time);
  const { measure, complete } = useMeasure();
  // No vehicle or specification is named, as the average spans vehicles of different ones.
  const { getMileage } = useVehicleFuel({});
  const config = getAvgMileageConfig(filters.currentAccountId, measure);
  const answer = useWidgetData<WidgetResult<VehicleMileage>>(config);
  // Rows are completed before they are averaged: those of electric vehicles arrive without a
  // mileage and would otherwise be left out. No answer yet means no rows, which gives 0 for both
  // figures, so the markup tests the answer and not the figures.
  const { averageMileage, aboveAverageCount } = getAvgAndAboveValues(answer?.output?.map(complete), measure);
  return (
    <View style={styles.place}>
      <Widget config={config} filters={filters}>
        <View style={styles.line}>
          <Typography style={styles.label}>Average Mileage</Typography>
          {answer ? (
            <Typography testID="average-mileage" semiBold size={15}>
              {getMileage(averageMileage)}
            </Typography>
          ) : (
            <FigurePlaceholder />
          )}
        </View>
        <View style={styles.line}>
          <Typography style={styles.label}>Total Vehicles above average mileage</Typography>
          {answer ? (
            <Typography semiBold size={15}>
              {aboveAverageCount}
            </Typography>
          ) : (
            <FigurePlaceholder />
          )}
        </View>
      </Widget>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { gap: 4, marginTop: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flex: 1 },
});
