import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useFetchDtcHistory } from '../hooks/useFetchDtcHistory';
import { FaultCodesSection } from './FaultCodesSection';

export function FaultsHistoryList() {
  const vehicleId = useCurrentVehicleId();
  useFetchDtcHistory(vehicleId);
  const statusValue = useStateAtPath('dtcs.statusValue');
  const history = useSelector(({ dtcs }: AppState) =>
    dtcs?.dtcHistoryVehicleId === vehicleId ? dtcs?.dtcHistoryData : undefined,
  );
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <FaultCodesSection
        vehicleId={vehicleId}
        codes={history?.data?.filter(({ status }) => status === statusValue)}
        emptyText={history && !history.data ? 'something went wrong' : undefined}
      />
    </ScrollView>
  );
}
