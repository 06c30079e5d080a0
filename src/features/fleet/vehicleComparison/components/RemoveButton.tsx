import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { shielding } from '@/ui/controls/secondTap';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { removeSelectedVehicle } from '../state/vehicleComparision';

/** In the corner of a vehicle's card. Its label doesn't name the plate, which may be masked. */
export function RemoveButton({ vehicleId }: { vehicleId: string }) {
  const dispatch = useDispatch();
  const { colors } = useAppTheme();
  return (
    <Pressable
      role="button"
      aria-label="Remove vehicle"
      hitSlop={8}
      style={styles.corner}
      onPress={shielding(() => dispatch(removeSelectedVehicle(vehicleId)))}
    >
      <MaterialCommunityIcons name="plus" size={22} color={colors.muted_text} style={styles.turned} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, right: 0, padding: 4 },
  turned: { transform: [{ rotate: '45deg' }] },
});
