import { StyleSheet, View } from 'react-native';
import { useOverviewFilters } from '@/features/customers/accountOverview/hooks/useOverviewFilters';
import type { Period } from '@/features/customers/accountOverview/periods';
import {
  avgMileageId,
  getAvgAndAboveValues,
  getAvgMileageConfig,
  type VehicleMileage,
} from '@/features/customers/accountOverview/queries/performance';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import type { WidgetResult } from '@/features/shared/widgets/types';
import { ConfigText } from '@/ui/text/ConfigText';
import { Typography } from '@/ui/text/Typography';
import { FigurePlaceholder } from '../FigurePlaceholder';

/** Over all of the account's vehicles that were driven in the period, whichever specification the card shows. */
export function MeanStats({ time }: { time: Period }) {
  const filters = useOverviewFilters(time);
  const answer = useWidgetData<WidgetResult<VehicleMileage>>({ widgetId: avgMileageId });
  const { averageMileage, aboveAverageCount } = getAvgAndAboveValues(answer?.output);
  return (
    <View style={styles.place}>
      <Widget config={getAvgMileageConfig(filters.currentAccountId)} filters={filters}>
        <View style={styles.line}>
          <Typography style={styles.label}>Average Mileage</Typography>
          {answer ? (
            <ConfigText.Mileage testID="average-mileage" semiBold size={15}>
              {averageMileage}
            </ConfigText.Mileage>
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
