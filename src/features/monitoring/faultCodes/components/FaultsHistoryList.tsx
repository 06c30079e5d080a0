/*
 * Shows the fault history of the current vehicle: a spinner while there is none, an error with a
 * retry, or the table. `useFetchDtcHistory` requests the data and the store delivers it, so this
 * component just reads and filters.
 */
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { EmptyStateInfographic } from '@/ui/emptyState/EmptyStateInfographic';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useFetchDtcHistory } from '../hooks/useFetchDtcHistory';
import { FaultCodesSection } from './FaultCodesSection';

export function FaultsHistoryList() {
  const { colors } = useAppTheme();
  const vehicleId = useCurrentVehicleId();
  const fetchHistory = useFetchDtcHistory(vehicleId);
  const statusValue = useStateAtPath('dtcs.statusValue');
  // The stored history may belong to the vehicle viewed before. It then counts as not loaded,
  // which gives the spinner instead of another vehicle's faults.
  const history = useSelector(({ dtcs }: AppState) =>
    dtcs?.dtcHistoryVehicleId === vehicleId ? dtcs?.dtcHistoryData : undefined,
  );
  if (!history) return <ActivityIndicator color={colors.primary} style={styles.fill} />;
  if (history.error) return <EmptyStateInfographic hasFailed onTryAgain={fetchHistory} />;
  // The list is narrowed here by the status that `StatusRadioButtons` stores. A history without
  // `data` passes undefined, and the table shows its empty note.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.fill}>
      <FaultCodesSection
        vehicleId={vehicleId}
        codes={history.data?.filter(({ status }) => status === statusValue)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
