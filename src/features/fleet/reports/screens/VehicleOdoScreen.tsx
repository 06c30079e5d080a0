import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getOdoReport } from '@/features/data/vehicle/state/actions/reports';
import { OdoCard, OdoCardPlaceholder } from '../components/odometer/OdoCard';
import { RadioButtonOdoKmOrHr } from '../components/odometer/RadioButtonOdoKmOrHr';
import { PagedReportList } from '../components/PagedReportList';
import { usePagedReport } from '../hooks/usePagedReport';
import type { OdoListType } from '../odometerTexts';

export const useOdoReports = () =>
  usePagedReport({ name: 'odoReport', report: useStateAtPath('vehicle.odoReport'), ask: getOdoReport });

const READINGS = [
  ['engine_hours', 'by engine hours'],
  ['odo', 'by odometer'],
] as const;

/** Each vehicle's engine hours or odometer at both ends of the period. The rows hold both. */
export function VehicleOdoScreen() {
  const [listType, setListType] = useState<OdoListType>('engine_hours');
  const readings = useOdoReports();
  return (
    <>
      <View role="radiogroup" style={styles.choice}>
        {READINGS.map(([type, title]) => (
          <RadioButtonOdoKmOrHr
            key={type}
            title={title}
            checkedValue={type === listType}
            onClick={() => setListType(type)}
          />
        ))}
      </View>
      <PagedReportList
        key={listType}
        {...readings}
        testID="odo-list"
        idOf={({ v }) => v?.id}
        renderRow={(row) => <OdoCard data={row} listType={listType} />}
        Placeholder={OdoCardPlaceholder}
      />
    </>
  );
}

const styles = StyleSheet.create({ choice: { flexDirection: 'row', gap: 24, paddingHorizontal: 16 } });
