import { View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useDispatch } from 'react-redux';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import { useSpecValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { usePickerStyles } from '@/features/fleet/fleetMap/components/usePickerStyles';
import { VehicleListModal } from '@/features/fleet/fleetMap/components/VehicleListModal';
import { Typography } from '@/ui/text/Typography';
import { useShowVehicleList } from '../hooks/useShowVehicleList';
import { replaceSelectedVehicles, setSelectedVehicles, vcSearchVehicle } from '../state/vehicleComparision';

function FoundVehicle({ vehicle, onPress }: { vehicle?: ReceivedVehicle; onPress: () => void }) {
  const styles = usePickerStyles();
  const spec = useSpecValue({ specId: vehicle?.spec_id });
  return (
    <TouchableRipple testID="found-vehicle" role="button" style={styles.row} onPress={onPress}>
      <View>
        <Typography semiBold size={13}>
          {vehicle?.tag}
        </Typography>
        <Typography size={10}>{spec?.display_model}</Typography>
      </View>
    </TouchableRipple>
  );
}

/** The comparison's vehicle picker, over either of its screens. */
export function VehicleListViewModel() {
  const dispatch = useDispatch();
  const { showVehicleList, setShowVehicleList } = useShowVehicleList();
  const found = useStateAtPath('vehicleComparision.vehicleList');
  if (!showVehicleList || !found) return null;

  const pick = (vehicleId: string) =>
    dispatch(showVehicleList === true ? setSelectedVehicles(vehicleId) : replaceSelectedVehicles(vehicleId));

  return (
    <VehicleListModal
      loading={found.loading}
      hasFailed={Boolean(found.error)}
      allVehicles={found.vehicles}
      hashedVehicles={found.hashedVehicles}
      renderItem={({ item }) => (
        <FoundVehicle vehicle={found.hashedVehicles[item]} onPress={() => pick(item)} />
      )}
      onSelectItem={pick}
      onChangeText={(text) => dispatch(vcSearchVehicle({ query: text.trim() }))}
      onUnmount={() => setShowVehicleList(false)}
    />
  );
}
