import { StyleSheet, View } from 'react-native';
import { isOrtexBuild } from '@/core/env/variants';
import { navigate } from '@/core/navigation/navigation';
import { useReportsFilters } from '@/features/fleet/reports/hooks/useReportsFilters';
import type { DailyReportRow } from '@/features/fleet/reports/types';
import { BUTTON_ROOM, ExceptionsButton } from '../ExceptionsButton';
import { IdleTime } from '../IdleTime';
import { PlateOrDashes } from '../PlateOrDashes';
import { ReportCard } from '../ReportCard';
import { TotalsGrid } from '../TotalsGrid';

/** What one vehicle did over the period; it opens the vehicle's days. */
export function DailyCard({ data }: { data: DailyReportRow }) {
  const { startTime, endTime } = useReportsFilters().reportsTime;
  const open = (screen?: 'Exceptions') =>
    navigate('VehicleDailyDetailsScreen', {
      plate: data.plate,
      vehicleId: data.vehicle_id,
      specId: data.spec_id,
      time: { startTime, endTime },
      ...(screen && { screen }),
    });

  return (
    <ReportCard
      testID="utilization-card"
      onPress={() => open()}
      action={!isOrtexBuild && <ExceptionsButton onPress={() => open('Exceptions')} />}
    >
      <View style={styles.header}>
        <PlateOrDashes plate={data.plate} />
        <IdleTime seconds={data.idle_time} />
      </View>
      <TotalsGrid totals={data} movingTime={data.running_time} />
    </ReportCard>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    paddingRight: isOrtexBuild ? 0 : BUTTON_ROOM,
  },
});
