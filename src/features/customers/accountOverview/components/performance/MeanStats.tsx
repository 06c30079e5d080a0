import { useState } from 'react';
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
import { useWidgetKey } from '@/features/shared/widgets/hooks/useWidgetKey';
import type { WidgetResult } from '@/features/shared/widgets/types';
import { ConfigText } from '@/ui/text/ConfigText';
import { Typography } from '@/ui/text/Typography';
import { WidgetPlace } from '../WidgetPlace';

/** Over all of the account's vehicles that were driven in the period, whichever specification the card shows. */
export function MeanStats({ time }: { time: Period }) {
  const filters = useOverviewFilters(time);
  const { averageMileage, aboveAverageCount } = getAvgAndAboveValues(useLastRows(filters.currentAccountId));
  return (
    <WidgetPlace widgetId={avgMileageId} style={styles.place}>
      <Widget config={getAvgMileageConfig(filters.currentAccountId)} filters={filters}>
        <View style={styles.line}>
          <Typography style={styles.label}>Average Mileage</Typography>
          <ConfigText.Mileage testID="average-mileage" semiBold size={15}>
            {averageMileage}
          </ConfigText.Mileage>
        </View>
        <View style={styles.line}>
          <Typography style={styles.label}>Total Vehicles above average mileage</Typography>
          <Typography semiBold size={15}>
            {aboveAverageCount}
          </Typography>
        </View>
      </Widget>
    </WidgetPlace>
  );
}

/** While another period loads, the account's last rows stay: without any, the figures would claim to be 0. */
function useLastRows(accountId: unknown) {
  const rows = useWidgetData<WidgetResult<VehicleMileage>>({ widgetId: avgMileageId })?.output;
  const isFetching = useWidgetKey(avgMileageId, 'fetchingData');
  const fetchedFor = useWidgetKey(avgMileageId, 'currentFilters')?.currentAccountId;
  const [last, setLast] = useState({ rows, fetchedFor });
  if (!isFetching && rows !== last.rows) setLast({ rows, fetchedFor });
  return last.fetchedFor === accountId ? last.rows : undefined;
}

const styles = StyleSheet.create({
  place: { gap: 4, marginTop: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flex: 1 },
});
