import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useSelectedVehiclesLength } from '@/features/fleet/vehicleComparison/hooks/useSelectedVehiclesLength';
import { useShowVehicleList } from '@/features/fleet/vehicleComparison/hooks/useShowVehicleList';
import {
  changeVehiclePlateVisibility,
  setShowMenuModel,
  VEHICLES_FOR_COMPARISION_COUNT,
} from '@/features/fleet/vehicleComparison/state/vehicleComparision';
import { MenuItem } from '@/ui/controls/MenuItem';
import { Popover } from '@/ui/controls/Popover';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** The dots in the comparison's header, and their menu. */
export function VCMenuList() {
  const dispatch = useDispatch();
  const { colors } = useAppTheme();
  const isOpen = useStateAtPath('vehicleComparision.showMenuModel') ?? false;
  const isPlateVisible = useStateAtPath('vehicleComparision.isVehiclePlateVisible');
  const { isLessThanCount: hasRoom } = useSelectedVehiclesLength({
    lessThan: VEHICLES_FOR_COMPARISION_COUNT,
  });
  const { openPicker } = useShowVehicleList();

  const addVehicle = () => {
    openPicker();
    dispatch(setShowMenuModel(false));
  };

  return (
    <Popover
      label="Comparison menu"
      anchor={
        <MaterialCommunityIcons name="dots-vertical" size={25} color={colors.text} style={styles.dots} />
      }
      color={colors.white}
      isOpen={isOpen}
      onOpenChange={(opens) => dispatch(setShowMenuModel(opens))}
    >
      <MenuItem
        icon={isPlateVisible ? 'eye-off-outline' : 'eye-outline'}
        title={isPlateVisible ? 'Hide Vehicle Number' : 'Show Vehicle Number'}
        translate={false}
        onPress={() => dispatch(changeVehiclePlateVisibility(!isPlateVisible))}
      />
      <MenuItem icon="plus" title="Add Vehicle" translate={false} disabled={!hasRoom} onPress={addVehicle} />
    </Popover>
  );
}

const styles = StyleSheet.create({ dots: { margin: 11 } });
