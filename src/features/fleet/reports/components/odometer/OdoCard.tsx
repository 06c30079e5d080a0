import { StyleSheet, View } from 'react-native';
import { useIsAmericanApi } from '@/core/store/selectors';
import { useUnits } from '@/core/units/UnitsProvider';
import type { OdoReportRow } from '@/features/data/vehicle/types/reports';
import { getOdometerCells, type OdoListType } from '@/features/fleet/reports/odometerTexts';
import { CardPlaceholder } from '../CardPlaceholder';
import { PeriodText } from '../PeriodText';
import { PlateOrDashes } from '../PlateOrDashes';
import { ReportCard } from '../ReportCard';
import { StatRow } from '../StatRow';

function CardHeader({ data: { v, report } }: { data: OdoReportRow }) {
  const isAmerican = useIsAmericanApi();
  const [start, end] = [report?.start?.timestamp, report?.end?.timestamp];
  return (
    <View style={styles.header}>
      <PlateOrDashes plate={v?.plate || v?.tag} />
      {!isAmerican && start && end ? (
        <PeriodText
          hasTimes
          startTime={start}
          endTime={end}
          size={12}
          color="muted_text"
          style={styles.period}
        />
      ) : null}
    </View>
  );
}

/** A vehicle's readings at both ends of the period, and what lies between them. */
export function OdoCard({ data, listType }: { data: OdoReportRow; listType: OdoListType }) {
  const { Distance } = useUnits();
  return (
    <ReportCard testID="odo-card">
      <CardHeader data={data} />
      <StatRow isTinted stats={getOdometerCells(data, listType, Distance)} />
    </ReportCard>
  );
}

export const OdoCardPlaceholder = () => (
  <CardPlaceholder
    outline={[
      [18, 30, 55],
      [50, 32, 32, 32],
    ]}
  />
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  period: { flex: 1, textAlign: 'right' },
});
